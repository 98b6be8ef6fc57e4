namespace Zorpa;

/// <summary>
/// Turns touches into a cell of the board: a marker shows where the shot would go, and the release chooses. Whoever shoots
/// looks at what was chosen.
/// </summary>
public class Map : Component, IPressed, IDragged, IReleased
{
    [Authored] private SceneObject _selectedSprite = null!;

    /// <summary>Touch is on while this is.</summary>
    [Authored] private TouchBox _collider2D = null!;

    private Camera? _camera;

    /// <summary>Where the finger was lifted last, whether or not a shot can go there.</summary>
    public Cell? SelectedCell { get; set; }

    protected override void OnStarted() => _camera = Camera.Main;

    public virtual void OnPressed(Touch touch)
    {
        if (IsHeard(touch) && CellBelow(touch) is { } cell && cell.IsShootable()) Mark(cell);
    }

    public void OnDragged(Touch touch)
    {
        if (!IsHeard(touch)) return;
        var cell = CellBelow(touch);
        if (!cell.Exists()) Clear();
        else if (cell.IsShootable()) Mark(cell);
        else HideMarker();
    }

    public void OnReleased(Touch touch)
    {
        if (!IsHeard(touch)) return;
        SelectedCell = CellBelow(touch);
        HideMarker();
    }

    public virtual void Clear()
    {
        SelectedCell = null;
        HideMarker();
    }

    public virtual bool IsReadyOk() => SelectedCell.Exists();

    /// <summary>What was chosen before counts no more.</summary>
    public void TurnOnTouch()
    {
        _collider2D.IsEnabled = true;
        SelectedCell = null;
    }

    /// <summary>What was chosen stays. A finger that is still down marks nothing any more.</summary>
    public void TurnOffTouch()
    {
        _collider2D.IsEnabled = false;
        HideMarker();
    }

    /// <summary>A tutorial that runs keeps the player from the board, unless it is about using an item there.</summary>
    private bool IsHeard(Touch touch) =>
        _collider2D.IsEnabled
        && (!InGameTutorialManager.IsBusy || Game.Shooter.IsItemTutorial)
        && _camera.IsValidInputPosition(touch.Screen);

    private Cell? CellBelow(Touch touch) =>
        Game.Grid.GetCell(Pos3Helper.ToPos3(_camera!.ScreenToWorld(touch.Screen) - Game.Grid.Transform.Position));

    private void Mark(Cell cell)
    {
        _selectedSprite.Transform.Position = cell.Transform.Position;
        _selectedSprite.IsActive = true;
    }

    private void HideMarker() => _selectedSprite.IsActive = false;
}
