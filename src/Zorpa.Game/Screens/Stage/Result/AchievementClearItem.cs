namespace Zorpa;

/// <summary>A feat that the last stage moved: from where, and how far.</summary>
[Bundleable("Achievement_ClearItem")]
public sealed class AchievementClearItem : ScrollListItem<UserAchievementDiff>
{
    [Authored] private Text _achievementName = null!;
    [Authored] private Text _prevText = null!;
    [Authored] private Text _currentText = null!;

    public override void UpdateItem()
    {
        var feat = Data.Feat!;
        _achievementName.Value = feat.Title();
        (_prevText.Value, _currentText.Value) = (feat.Count(Data.PrevData), feat.Count(Data.CurrentData));
    }
}
