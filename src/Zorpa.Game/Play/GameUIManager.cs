using System.Collections;

namespace Zorpa;

/// <summary>What is shown around the board, and which screens open when a stage begins, runs out of balls or ends.</summary>
[Later("the stage's display")]
public class GameUIManager : BaseActor
{
    public void RenewRainbowAndMission() { }

    /// <summary>The result takes the place of the bonus, once the server has answered.</summary>
    public IEnumerator RenewClearUi(bool wait)
    {
        yield return null;
    }
}
