/*
 * Runs a shot as two coroutines: the wait puts up a bubble and takes a tap, the flight moves that
 * bubble to the tapped cell. The map's selected cell and `_next` carry the choice from one to the
 * other, so the wait must have ended before firing. Both hand control back through `EndMyCycle`.
 */
using System.Collections;

namespace Zorpa;

/// <summary>A tap puts the next bubble there.</summary>
[Later("the real shooter, which takes its place")]
public sealed class BoardShow : Shooter
{
    private const float FlightTime = 0.18f;

    [Authored] private Map _map = null!;

    private Bubble? _next;

    public override BubbleID? ShootBubbleId => _next?.ID;

    public override void OnWaitForFire() => Run(WaitForTap());

    public override void OnFire() => Run(Shoot(_map.SelectedCell!));

    private IEnumerator WaitForTap()
    {
        _next = Game.BubbleFactory.BuildReservedBubble();
        _next.AttachWithSortLayer(Object, "Shooter");
        _next.Transform.LocalPosition = default;
        _next.Appear();
        _map.TurnOnTouch();
        while (true)
        {
            while (!_map.IsReadyOk()) yield return null;
            var cell = _map.SelectedCell!;
            // A tap on a cell with the same bubble ID is refused too; the selection is then
            // cleared, or the loop would find it again.
            if (cell.IsShootable() && cell.BubbleID != _next.ID) break;
            cell.OnShootBlocked();
            _map.Clear();
        }
        _map.TurnOffTouch();
        EndMyCycle();
    }

    private IEnumerator Shoot(Cell cell)
    {
        var bubble = _next!;
        _next = null;
        bubble.Shoot();
        Tween.Move(bubble.Transform, cell.Transform.Position, FlightTime);
        yield return Wait.Seconds(FlightTime);
        // The old normal bubble must go before the cell's bubble is overwritten.
        if (cell.BubbleType == BubbleType.Normal) cell.PickBubbleIgnorePickable()?.RemoveSelfWithoutMissionUpdate(0);
        cell.Bubble = bubble;
        foreach (var neighbour in cell.NeighborCells()) neighbour.Bubble?.DoNeighborAttached();
        bubble.DoArrive();
        EndMyCycle();
    }
}
