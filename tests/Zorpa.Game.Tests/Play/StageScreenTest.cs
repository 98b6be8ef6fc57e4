using System.Collections;

namespace Zorpa.Tests;

/// <summary>A small board inside the stage's scene with its screens, and a server that a test plays.</summary>
public abstract class StageScreenTest : BoardTest
{
    private protected StageScreenTest() : this(new ScriptedServer()) { }

    private StageScreenTest(ScriptedServer backend) : base(new HostSettings
    {
        Assemblies = [typeof(Game).Assembly],
        StorageFolder = Path.Combine(Path.GetTempPath(), $"zorpa-{Guid.NewGuid():N}"),
        Server = Task.FromResult(backend.Address),
    })
    {
        Backend = backend;
        Server.Cookie = "somebody";
        StageManager.SetStageInfo(7);
        Balance.StageNo = 7;
        var camera = SceneObject.Detached("Camera");
        camera.Add<Camera>();
        Host.Scenes.Enter(Scene.GAME_SCENE, [camera]);
        UIManager.UpdateCamera();
        UIManager.OnLoadInGame();
    }

    private protected ScriptedServer Backend { get; }

    protected static InGameTopBg Bar => UIManager.GetUI<InGameTopBg>()!;

    public override void Dispose()
    {
        base.Dispose();
        Backend.Dispose();
    }

    protected void Wait(float seconds) => Host.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));

    /// <summary>Begins a phase and leaves it running.</summary>
    protected static Routine Start(Func<IEnumerator> phase) => Util.Run(Game.Cycle.Do(phase))!;

    protected void Press(string button) => Host.Tap(Host.Scenes.FindAll<Button>().Find(found => found.Object.Name == button)!.Object);
}
