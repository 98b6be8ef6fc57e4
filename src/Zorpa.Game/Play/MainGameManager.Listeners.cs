namespace Zorpa;

public partial class MainGameManager
{
    /// <summary>False while the stage begins, true from the first turn on.</summary>
    [Later("the beginning of a stage")]
    public static bool HasBegunTurns => false;

    [Later("its listeners")]
    public void GamePause() { }

    [Later("its listeners")]
    public void GameResume() { }
}
