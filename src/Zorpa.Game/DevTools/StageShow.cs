namespace Zorpa;

/// <summary>
/// Plays a drawn board alone, without a server, without goals and without an end. Whatever follows a shot runs through the
/// phases of every stage.
/// </summary>
public sealed class StageShow : Game
{
    /// <summary>A drawing in content/stages.</summary>
    [Authored] private string _drawing = "";

    protected override void OnCreated()
    {
        DrawnStage.Choose(_drawing);
        SampleGame.Begin();
        base.OnCreated();
    }

    protected override PlayMode ChooseParts() => base.ChooseParts() with
    {
        Cycle = Util.GetSingletoneComponent<ShowCycle>,
        Shooter = ShooterType.InfinityShooter,
    };

    private sealed class ShowCycle : MainGameManager
    {
        public override void RegistActors()
        {
            AddActor(Game.Grid);
            AddActor(Game.Stage);
            AddActor(Game.Pops);
            AddActor(Game.Shooter);
            AddActor(Game.Character);
            AddActor(Game.IngameItem);
        }
    }
}
