using PB.Stage;

namespace Zorpa;

/// <summary>The coin game of a new player's first minutes. It is won when its time is over, and brings the coins that were caught.</summary>
public sealed class TutorialCoinGameManager : MainGameManager
{
    public override void GameWin() { }

    public override List<PBBubbleBonus> GetClearBubbleMap() => [new() { BubbleType = "coin", Count = Game.StageClear.GetCoinPoint() }];
}
