namespace Zorpa;

/// <summary>The towers of the board, with their beams, above the darkness and back.</summary>
internal static class ElectricTowers
{
    private static IEnumerable<ElectronicTowerBubble> All => Game.Grid.GetBubbleByType(BubbleType.ElectronicTower).OfType<ElectronicTowerBubble>();

    public static void Raise()
    {
        foreach (var tower in All)
        {
            Game.Grid.PullUpToTutorialEmphasis([tower.Pos3]);
            tower.PullUpEffect();
        }
    }

    public static void Restore()
    {
        foreach (var tower in All)
        {
            tower.RestoreEffect();
            Game.Grid.RestoreTutorialEmphasis([tower.Pos3]);
        }
    }
}
