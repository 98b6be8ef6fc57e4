using System.Collections;

namespace Zorpa;

public static class CellUtil
{
    public static Cell? Get(Cell cell, Pos3 position) => Game.Grid.GetCell(position);

    /// <summary>Moves a thing in a straight line. It calls nobody back.</summary>
    public static IEnumerator MoveLinear(MoveInfo info) => Move.DoMoveLinear(info with { callback = null });
}
