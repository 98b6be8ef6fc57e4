using System.Collections;

namespace Zorpa;

/// <summary>The lower end of a jump. It takes its bubbles from a start that lies anywhere on the board.</summary>
public class WarpDestCell : Cell
{
    private const float Pause = 4;
    private const float FlightTime = 0.9f;

    /// <summary>Seconds by which a column is later than the one beside it.</summary>
    private const float Shift = 0.35f;

    [Authored] private SceneObject _spark = null!;

    protected override void OnStarted() => Run(ShowWay());

    /// <summary>Now and then a spark goes ahead on the way of the bubbles, so that one sees where they will come out.</summary>
    private IEnumerator ShowWay()
    {
        yield return Util.WaitForSeconds(Pos3.x * Shift + Pause);
        if (NextCellPos3s is not [var step, ..] || Game.Grid.GetCell(Pos3 + step) is not WarpStartCell start) yield break;
        while (true)
        {
            _spark.Transform.Position = start.Transform.Position;
            _spark.IsActive = true;
            yield return Move.DoMoveEaseInOut(new MoveInfo(_spark, Transform.Position, FlightTime));
            yield return Util.WaitForSeconds(Pause);
            _spark.IsActive = false;
        }
    }
}
