namespace Zorpa;

/// <summary>Shows the boss, and the pot that it is after.</summary>
public sealed class BossAndPotEmphasisTutorialComponent : BoardTutorialComponent
{
    protected override void Raise()
    {
        Game.InGameTutorial.Boss?.PullUpToHigherLayer();
        Game.InGameTutorial.Pot?.PullUpToHigherLayer();
    }

    protected override void Restore()
    {
        Game.InGameTutorial.Boss?.RestoreHigherOrder();
        Game.InGameTutorial.Pot?.RestoreHigherOrder();
    }
}
