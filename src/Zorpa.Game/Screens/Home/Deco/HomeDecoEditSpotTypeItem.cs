/*
 * Fills a row with the picture of its kind of place and the mark of selection. A click goes to the
 * group first, then hands the kind's id to HomeDecoEdit, if that is found.
 */
namespace Zorpa;

/// <summary>A kind of place in the town.</summary>
public sealed class HomeDecoEditSpotTypeItem : LayoutElementData<SpotTypeData>
{
    [Authored] private Image _thumbnail = null!;
    [Authored] private SceneObject _selectedMark = null!;

    protected override void UpdateView()
    {
        _thumbnail.Sprite = QuentaResources.TextBalloonSprite(Data.ResourceId);
        UpdateSelection();
    }

    protected internal override void UpdateSelection() => _selectedMark.IsActive = Selected;

    protected override void OnClick()
    {
        Group.ToggleGroup(this);
        UIManager.GetUI<HomeDecoEdit>()?.OnClickSpotType(Data.Id);
    }
}
