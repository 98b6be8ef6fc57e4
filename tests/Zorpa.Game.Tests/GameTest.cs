using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>The game without a window, with a folder of its own, that remembers what it logged.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest(HostSettings? settings = null)
    {
        Host = new Host(settings ?? new HostSettings { Assemblies = [typeof(Game).Assembly] });
        Host.Log.Written += (_, text) => Logged.Add(text);
    }

    protected Host Host { get; }
    protected List<string> Logged { get; } = [];

    /// <summary>An empty scene of that name, seen by a camera.</summary>
    protected void Enter(string scene)
    {
        var camera = SceneObject.Detached("Camera");
        camera.Add<Camera>();
        Host.Current.Scenes.Enter(scene, [camera]);
        UIManager.UpdateCamera();
    }

    /// <summary>Time goes by without a step, as while the program sleeps.</summary>
    protected void Pass(TimeSpan time) => ((SteppedTime)Host.Settings.Time).Pass(time);

    /// <summary>The platform's services are there afterwards.</summary>
    protected static void StartPlatform()
    {
        var hasStarted = false;
        OstrelSDK.getInstance().initialize(new OstrelConfiguration("ZORPA"), (isSuccess, _, _) => hasStarted = isSuccess, true);
        Assert.True(Host.Current.StepUntil(() => hasStarted));
    }

    /// <summary>Starts the platform, as the title does, with this device's guest.</summary>
    internal static void SignInAsGuest()
    {
        var isSignedIn = false;
        Server.Cookie = "";
        OstrelManager.InitConfiguration();
        OstrelManager.InitOstrel(() => OstrelManager.GuestLogin(() => isSignedIn = true, null));
        Assert.True(Host.Current.StepUntil(() => isSignedIn), "Nobody lets the guest in.");
    }

    /// <summary>Taps like a new guest on the way into the game, until something is so.</summary>
    protected void ComeIn(Func<bool> until)
    {
        for (var taps = 0; !until(); taps++)
        {
            Assert.True(taps < 200, $"It never comes to that. {string.Join('\n', Logged)}");
            if (Host.StepUntil(until, limit: Clock.StepsPerSecond / 2)) return;
            // A message lies above all else.
            var button = Host.Scenes.FindAll<Button>()
                .Where(one => one.Object is { IsActiveInTree: true, Name: "Guest" or "Ok" or "Close" })
                .MinBy(one => one.Object.Name == "Guest");
            if (button.Exists()) Host.Tap(button.Object);
        }
    }

    /// <summary>The player sees the town and can go on from there.</summary>
    protected static bool IsAtHome =>
        SceneManager.IsHomeScene && Home.Town is { CurrentZoneActor: not null } && SceneManager.State == SceneManager.SceneLoadingState.END
        && (!HomeToDo.IsBusy || UIManager.IsActivated<HomeIntroBtnStage>());

    /// <summary>From the town into the player's next stage.</summary>
    protected static void BeginStage() => HomeEntryPopup.Begin(StageManager.GetNextMainStageNo(), failed: Assert.Fail);

    /// <summary>What the open message of that kind says, which closes then; null when there is none.</summary>
    protected string? Read<T>() where T : BaseDialogue
    {
        var text = Host.Scenes.Find<T>()?.Object.FindNamed("Description")?.Need<Text>().Value.TrimEnd();
        Dialogue.Close<T>();
        return text;
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        if (Directory.Exists(Host.Storage.Location)) Directory.Delete(Host.Storage.Location, recursive: true);
        GC.SuppressFinalize(this);
    }
}
