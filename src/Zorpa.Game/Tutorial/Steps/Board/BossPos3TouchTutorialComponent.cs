namespace Zorpa;

/// <summary>The same before a boss, who stays lifted until the shot.</summary>
public sealed class BossPos3TouchTutorialComponent : Pos3TouchTutorialComponent
{
    protected override void Restore()
    {
        base.Restore();
        Game.InGameTutorial.Boss?.RestoreHigherOrder();
    }
}
