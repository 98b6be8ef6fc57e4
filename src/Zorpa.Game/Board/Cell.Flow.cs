using System.Collections;

namespace Zorpa;

public partial class Cell
{
    public void SetMovePath(List<Cell> path) { }

    public void StartMove() => Util.Run(MoveBubbleByPath());

    /// <summary>Shows the bubbles of this cell coming here on their way.</summary>
    public IEnumerator MoveBubbleByPath()
    {
        Game.Grid.EndMove(this);
        yield break;
    }
}
