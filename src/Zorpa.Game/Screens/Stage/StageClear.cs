namespace Zorpa;

/// <summary>The banner over the board while what is left of a won stage turns into coins. Soon it lets players skip that.</summary>
[Bundleable("Ingame_ClearBonus")]
public class StageClear : BaseUI
{
    private const float CanSkipDelay = 3;

    [Authored] private Button _skipButton = null!;

    private bool _canSkip;
    private int _showing;

    public void OnClickSkip()
    {
        if (!_canSkip || IsTutorial) return;
        Game.Shooter.OnSkipClear();
        Game.Cycle.SkipClearCycle();
        Util.Run(Game.UI.RenewClearUi(wait: false));
    }

    protected override void OnInit() => _skipButton.Clicked += OnClickSkip;

    protected override void OnShow()
    {
        _canSkip = false;
        var showing = ++_showing;
        Util.DelayedAction(() => _canSkip = showing == _showing, CanSkipDelay);
        // What will burst for coins shines above the banner.
        if (!Game.HasInstance()) return;
        foreach (var cell in Game.Grid.CellMap.Values)
            if (cell.Bubble is { } bubble && bubble.IsSpecialBomb()) bubble.SetSort(SortingLayer.INGAMEUI);
    }

    /// <summary>The stages that teach the game have an order of their own.</summary>
    private static bool IsTutorial =>
        StageManager.BalanceInfo?.StageBalance is { StageType: PB.Enum.PBStageType.Main, StageNo: <= 1 }
        || (GameMode)Game.StageBalanceInfo.StageBalance.GameMode is GameMode.TUTORIAL_COIN or GameMode.TUTORIAL_PLAY;
}
