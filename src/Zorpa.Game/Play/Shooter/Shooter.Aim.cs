using System.Collections;

namespace Zorpa;

// Where to shoot: the player taps a cell, which is then accepted or refused. Others may borrow the board for picks of their own.
public partial class Shooter
{
    private IEnumerator? _shootChcker;
    private bool _enableTouch;
    private int _picks;
    private int _positionPicks;

    /// <summary>The cell that the player chose; null while there is none.</summary>
    public Cell? SelectedCell => _map.SelectedCell;

    /// <summary>A tutorial lets touches through to the board.</summary>
    public bool IsItemTutorial { get; set; }

    /// <summary>The balls are being swapped, or somebody picks a position.</summary>
    public bool IsChanging => _isChanging || _positionPicks > 0;

    private bool IsShotAwaited => _shootChcker is not null && Game.Cycle.IsShotAwaited;

    public void TurnOnTouch()
    {
        _enableTouch = true;
        _map.TurnOnTouch();
    }

    public void TurnOffTouch()
    {
        _enableTouch = false;
        _map.TurnOffTouch();
    }

    /// <summary>Lets the player pick a cell that passes the test, unless the game ends first. Meanwhile a tap is no shot.</summary>
    public IEnumerator SelectCell(Action<Cell> callback, Func<Cell, bool> test)
    {
        _picks++;
        try
        {
            TurnOnTouch();
            while (!Game.Cycle.IsGameCycleEnd() && !TakePick(callback, test)) yield return null;
            TurnOffTouch();
        }
        finally
        {
            _picks--;
        }
    }

    /// <summary>The same, and the balls can't be swapped until then.</summary>
    public IEnumerator SelectPositionCell(Action<Cell> callback, Func<Cell, bool> test)
    {
        _positionPicks++;
        try
        {
            yield return SelectCell(callback, test);
        }
        finally
        {
            _positionPicks--;
        }
    }

    /// <summary>As if the player had tapped there.</summary>
    public void SelectCellByOthers(Pos3 pos)
    {
        if (Game.Grid.GetCell(pos) is { } cell) _map.SelectedCell = cell;
    }

    /// <summary>
    /// Asked once a step, before the routines of that step: so the shot begins in the very step of the tap. It ends when it
    /// has accepted a cell, which stays selected for the shot.
    /// </summary>
    protected virtual IEnumerator ShootChecker()
    {
        while (true)
        {
            while (_isChanging || _picks > 0 || !_map.IsReadyOk()) yield return null;
            if (InGameTutorialManager.IsBusy) yield return null;
            if (!_map.IsReadyOk())
            {
                yield return null;
                continue;
            }
            if (IsGoodTarget(SelectedCell!)) break;
            RefuseTarget(SelectedCell!);
        }
        Game.Tell(ChoiceType.Cell, SelectedCell!.Pos3.ToText());
        TurnOffTouch();
        EndWaitForFire();
    }

    /// <summary>Nothing is gained by a ball of the same colour.</summary>
    protected bool IsGoodTarget(Cell cell) => cell.IsShootable() && cell.BubbleID != ShootBubbleId;

    protected void RefuseTarget(Cell cell)
    {
        cell.OnShootBlocked();
        _map.Clear();
    }

    protected void EndWaitForFire()
    {
        _shootChcker = null;
        EndMyCycle();
    }

    protected override void OnUpdate()
    {
        if (_shootChcker is null) return;
        if (!IsShotAwaited) StopShootCheck();
        // A finger that was down when the game was paused is lifted behind the pause, and means no shot.
        else if (Host.Clock.Scale == 0) _map.Clear();
        else _shootChcker.MoveNext();
    }

    /// <summary>The phase was ended by somebody else, and what the player has tapped meanwhile was never looked at.</summary>
    private void StopShootCheck()
    {
        _shootChcker = null;
        _map.Clear();
        TurnOffTouch();
    }

    private void TurnOnTouchIfAwaited()
    {
        if (IsShotAwaited && !_isUpdatingCount && !Game.Cycle.IsSkillCycle()) TurnOnTouch();
    }

    private bool TakePick(Action<Cell> callback, Func<Cell, bool> test)
    {
        if (!_map.IsReadyOk()) return false;
        var cell = SelectedCell!;
        if (test(cell))
        {
            Game.Tell(ChoiceType.Cell, cell.Pos3.ToText());
            callback(cell);
            _map.Clear();
            return true;
        }
        RefuseTarget(cell);
        return false;
    }
}
