namespace Zorpa;

/// <summary>In the coin game every pop sends a coin up. Nobody is praised for large ones.</summary>
public sealed class TutorialCoinGamePopManager : PopManager
{
    protected override void StartPop(BubblePopInfo info)
    {
        if (info.HasComboBubbles) Game.StageClear.SpawnClearCoin(Game.Grid.PlaceOf(info.FirstPopPos3));
        base.StartPop(info);
    }

    protected override void PlayPopFeedback() { }
}
