using System.Numerics;

namespace Zorpa;

/// <summary>A shape that lies on the middle of the board, and tells which cells it touches.</summary>
/// <param name="points">Its corners as content measures them.</param>
/// <param name="width">How thick its sides are.</param>
public sealed class BoundsSkillHelper(IEnumerable<Vector2> points, float width = 0)
{
    private const float Unit = Pos3.CELL_RADIUS / BaseRemoveSkillComponent.CELL_RADIUS;

    /// <summary>From the middle of a cell to its edge.</summary>
    private const float CellReach = Pos3.CELL_RADIUS * 0.8660254f;

    private const float TimeToAnswer = 2f / Clock.StepsPerSecond;

    private readonly Outline _outline = new([.. points.Select(point => new Vector2(point.X, -point.Y) * Unit)]);
    private readonly Vector3 _center = Game.Grid.GetCenterWorldPosition() - Game.Grid.Transform.Position;

    /// <summary>Answers two steps later, in the board's order.</summary>
    public void GetBoundedCells(Action<List<Cell>> callback) =>
        Util.DelayedAction(() => callback(Game.Grid.GetCellList().FindAll(IsBounded)), TimeToAnswer);

    private bool IsBounded(Cell cell)
    {
        if (!cell.IsBoundedCell()) return false;
        var place = (cell.Transform.LocalPosition - _center).AsVector2();
        return _outline.Contains(place) || _outline.Corners.Index().Any(corner => DistanceToSide(place, corner.Index) <= CellReach + width / 2);
    }

    private float DistanceToSide(Vector2 place, int index)
    {
        var from = _outline.Corners[index];
        var side = _outline.Corners[(index + 1) % _outline.Corners.Count] - from;
        var share = side == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(place - from, side) / side.LengthSquared(), 0, 1);
        return Vector2.Distance(place, from + side * share);
    }
}
