/*
 * Blasts along one axis set in content, whichever bomb asks.
 */
namespace Zorpa;

public sealed class LinePopByDirection : LinePop
{
    [Authored] public Pos3Direction Direction;

    protected override Pos3Direction AxisOf(Bubble bomb) => Direction;
}
