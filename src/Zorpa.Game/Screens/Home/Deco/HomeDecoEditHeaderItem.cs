namespace Zorpa;

/// <summary>A place in the town, with what fits there below it. A touch folds it up.</summary>
public sealed class HomeDecoEditHeaderItem : VerticalLayoutGroupItem<SpotData>
{
    [Authored] private Button _header = null!;
    [Authored] private Text _themeName = null!;
    [Authored] private TweenText _ticker = null!;

    /// <summary>What is seen of the name.</summary>
    [Authored] private Area _themeNameMaskRect = null!;

    [Authored] private SceneObject _expandedView = null!;
    [Authored] private SceneObject _collapsedView = null!;
    [Authored] private SceneObject _selectedBackground = null!;
    [Authored] private SceneObject _selectedHeaderBackground = null!;
    [Authored] private SceneObject _deselectedBackground = null!;

    private bool IsNameTooLong => _themeName.PreferredWidth > _themeNameMaskRect.Size.X;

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
        ShowName();
    }

    protected override void UpdateView() => UpdateExpanded();

    protected override void OnClick()
    {
        List.ToggleGroup(this);
        List.Expand(Index, !Status.Expanded);
    }

    protected override void OnCreated() => _header.Clicked += OnClick;

    /// <summary>One that is too long runs through where the player is, and ends in dots elsewhere.</summary>
    private void ShowName()
    {
        _ticker.StopTween();
        var name = _themeName.Value = Localizator.ToLocalString($"#{Data.Id}_name");
        if (!IsNameTooLong) return;
        if (Selected) _ticker.Tween();
        else while (name.Length >= 4 && IsNameTooLong) _themeName.Value = name = name[..^4] + "..";
    }
}
