using PB.Event;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>The player's wins in a row; null while the oven is cold.</summary>
    public PBUserVictoryEvent? WinsInRow
    {
        get
        {
            if (Running(Oven.All) is not { } oven) return Home.UserVictoryEvent = null;
            Home.UserVictoryEvent ??= new PBUserVictoryEvent();
            Home.UserVictoryEvent.ContinueIn(oven.EventMaster.EventNo);
            return Home.UserVictoryEvent;
        }
    }

    /// <summary>A main stage was played to its end.</summary>
    public void Bake(bool isWon)
    {
        if (WinsInRow is { } run) run.SuccessiveWinCount = isWon ? Math.Min(run.SuccessiveWinCount + 1, Oven.LongestRun) : 0;
    }
}
