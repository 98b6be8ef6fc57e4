namespace Zorpa.Tests;

/// <summary>What a player does in a stage, with a finger.</summary>
internal static class Shot
{
    /// <summary>The stage lies open, and it's the player's turn.</summary>
    public static bool IsAwaited => SceneManager.IsIngameScene && SceneManager.State == SceneManager.SceneLoadingState.END
        && Game.HasInstance() && Game.Cycle.IsShotAwaited;

    /// <summary>Taps where most bubbles pop.</summary>
    public static void Make()
    {
        var colour = Game.Shooter.ShootBubbleId;
        var best = Game.Grid.GetCellList().Where(cell => cell.IsShootable() && cell.BubbleID != colour)
            .MaxBy(cell => cell.GetPopInfoByID(colour).Count)!;
        Host.Current.Tap(Camera.Main!.WorldToScreen(best.Transform.Position));
    }
}
