/*
 * The coin game runs for as long as a download does. Starting the stage begins that download and
 * ends this manager's cycle at once; coins add up meanwhile, and a routine has the stage won after
 * the download, since IsClear never reports it.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The coin game asks for nothing. It lasts until the rest of the game is there.</summary>
public sealed class TutorialCoinGameStageClearManager : StageClearManager
{
    private const int MAX_COIN_GET = 200;

    public override void OnGameStart()
    {
        ActiveCoinChecker();
        TutorialDownLoader.Download(() => Util.Run(DownloadComplete()));
        EndMyCycle();
    }

    public override bool IsClear() => false;

    /// <summary>The purse holds no more.</summary>
    public override void AddCoin(int points)
    {
        // At 195 coins, 10 more give Math.Min(205, 200) = 200, which marks the checker complete
        // instead of showing a count.
        _coinPoint = Math.Min(_coinPoint + points, MAX_COIN_GET);
        if (_coinPoint == MAX_COIN_GET) _coinChecker?.SetComplete(_coinPoint);
        else _coinChecker?.SetCoinCount(_coinPoint);
    }

    protected override void RegistCoinChecker() => AddCoinChecker("Coin_Collect", static bar => bar.GetTutorialCoinHolder());

    protected override void ActiveCoinChecker()
    {
        UIManager.GetUI<InGameTopBg>()?.CloseMissions();
        _checkerList.Clear();
        _coinPoint = 0;
        _coinChecker?.Active();
        _coinChecker?.Initialize(_coinPoint);
    }

    private static IEnumerator DownloadComplete()
    {
        // Nobody loses what the last ball brings.
        while (!Game.Cycle.IsShotAwaited) yield return null;
        // Shots end before the win begins, so no new ball changes the coins.
        Game.Shooter.TurnOffTouch();
        TutorialDownLoader.ClearAll();
        // Both callbacks are GoHome, so either answer leads there.
        StageManager.WinCurrent(() => Dialogue.Show<ImagePopup>(
            Dialogue.Picture("Wenri", "#tutorial_basic_8"), TutorialDownLoader.GoHome, TutorialDownLoader.GoHome));
    }
}
