/*
 * Writes one box's task, progress and goal into a list row. Without any progress yet the count
 * reads "0", and it stops at the goal: 23 of 20 shows as 20.
 */
namespace Zorpa;

/// <summary>What opens a box, and how far that is.</summary>
[Bundleable("JewelBox_ListItem")]
public sealed class JewelBoxListItem : ScrollListItem<JewelBoxListData>
{
    [Authored] private Text _achievementName = null!;
    [Authored] private Text _goalText = null!;
    [Authored] private Text _currentText = null!;

    public override void UpdateItem()
    {
        var (box, progress) = Data;
        _achievementName.Value = box.Title();
        (_currentText.Value, _goalText.Value) = (box.Count(progress), $"{box.Goal}");
    }
}
