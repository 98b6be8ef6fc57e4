namespace Zorpa;

/// <summary>The banner over the board while what is left of a won stage turns into coins. Soon it lets players skip that.</summary>
[Bundleable("Ingame_ClearBonus")]
public partial class StageClear : BaseUI
{
    private const float CanSkipDelay = 3;

    [Authored] private Button _skipButton = null!;

    private bool _canSkip;
    private Routine? _skipWait;

    public void OnClickSkip()
    {
        if (!_canSkip || PlayMode.Current.IsTutorial) return;
        EndSkip();
        Game.Shooter.OnSkipClear();
        Game.Cycle.SkipClearCycle();
        Util.Run(Game.UI.RenewClearUi(wait: false));
    }

    /// <summary>There is nothing left to skip, and nothing asks for a tap any more.</summary>
    public void EndSkip()
    {
        _canSkip = false;
        _skipWait?.Stop();
        PlayAnimation("Over");
    }

    protected override void OnInit() => _skipButton.Clicked += OnClickSkip;

    protected override void OnShow()
    {
        _canSkip = false;
        _skipWait = DelayedAction(() => _canSkip = true, CanSkipDelay);
        // What will burst for coins shines above the banner.
        if (!Game.HasInstance()) return;
        foreach (var cell in Game.Grid.CellMap.Values)
            if (cell.Bubble is { } bubble && bubble.IsSpecialBomb()) bubble.SetSort(SortingLayer.INGAMEUI);
    }
}
