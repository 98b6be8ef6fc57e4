namespace Zorpa.Tests;

/// <summary>The root of a board alone, whose phases a test runs as it likes. What the test made before takes part.</summary>
public sealed class BoardGame : Game
{
    protected override void buildManager()
    {
        Cycle = Util.GetSingletoneComponent<BoardCycle>();
        Stage = Util.GetSingletoneComponent<MainGameStageManager>();
        Pops = Util.GetSingletoneComponent<PopManager>();
        StageClear = Util.GetSingletoneComponent<StageClearManager>();
        Grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        if (Host.Scenes.Find<Shooter>() is { } shooter) Shooter = shooter;
        else LoadShooter(ShooterType.NormalShooter);
        UI = Util.GetSingletoneComponent<GameUIManager>();
        Character = Util.GetSingletoneComponent<InGameCharacter>();
        IngameItem = Util.GetSingletoneComponent<IngameItemManager>();
        BubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
    }

    private sealed class BoardCycle : MainGameManager
    {
        public override void RegistActors()
        {
            AddActor(Game.Grid);
            AddActor(Game.Stage);
            AddActor(Game.Pops);
        }

        /// <summary>Nothing begins by itself.</summary>
        protected override void OnStarted() { }
    }
}
