namespace Zorpa;

/// <summary>A place in the town, with what fits there below it. A touch folds it up.</summary>
public sealed class HomeDecoEditHeaderItem : VerticalLayoutGroupItem<SpotData>
{
    [Authored] private Button _header = null!;
    [Authored] private Text _themeName = null!;
    [Authored] private SceneObject _expandedView = null!;
    [Authored] private SceneObject _collapsedView = null!;
    [Authored] private SceneObject _selectedBackground = null!;
    [Authored] private SceneObject _selectedHeaderBackground = null!;
    [Authored] private SceneObject _deselectedBackground = null!;

    private HomeDecoEditHeaderScrollList List => (HomeDecoEditHeaderScrollList)Group;

    /// <summary>The first one that doesn't stand there yet.</summary>
    public Area? GetFirstItem() => _rows.GetElement(_rows.FindRow<DecoData>(deco => !HomeDecoEdit.CheckDecoIsEnabled(deco.Id)))?.Object.Area;

    /// <summary>What the player has come far enough for is listed while the place is open.</summary>
    public void UpdateExpanded()
    {
        (_expandedView.IsActive, _collapsedView.IsActive, _rows.Object.IsActive) = (Status.Expanded, !Status.Expanded, Status.Expanded);
        _rows.InitVerticalView(Status.Expanded ? HomeDecoEdit.OpenDecos(Data.Id) : []);
        UpdateSelection();
    }

    protected internal override void UpdateSelection()
    {
        (_selectedBackground.IsActive, _selectedHeaderBackground.IsActive, _deselectedBackground.IsActive) = (Selected, Selected, !Selected);
        _rows.Select(Selected ? _rows.FindRow<DecoData>(deco => deco.Id == List.SelectedDecoId) : -1);
    }

    protected override void UpdateView()
    {
        _themeName.Value = Localizator.ToLocalString($"#{Data.Id}_name");
        UpdateExpanded();
    }

    protected override void OnClick()
    {
        List.ToggleGroup(this);
        List.Expand(Index, !Status.Expanded);
    }

    protected override void OnCreated() => _header.Clicked += OnClick;
}
