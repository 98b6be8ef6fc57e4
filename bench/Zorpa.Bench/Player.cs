/*
 * Drives a whole game through taps and steps against a server in the same process, and keeps a
 * note of time and memory for each. Expected order: sign in, reach the first shot, play to the
 * result, then go on to the next round. Waiting means stepping the host until a condition holds,
 * so the game moves only when it is stepped here. The spectator draws and listens between the
 * steps, outside of what is noted.
 */
using System.Diagnostics;
using Zorpa.Backend;

namespace Zorpa.Bench;

/// <summary>Plays stage after stage with a finger, without a window, against the real server, and notes what each step took.</summary>
public sealed class Player : IAsyncDisposable
{
    /// <summary>Always the same, because later ones bring lessons.</summary>
    private const int Stage = 3;

    /// <summary>
    /// Milliseconds that one step stands for.
    /// </summary>
    private const double Frame = 1000.0 / Clock.StepsPerSecond;

    private readonly CasualPlayer _taste = new();
    private readonly LocalServer _server;
    private readonly Spectator _spectator;

    /// <param name="content">Reads the server's stages.</param>
    public Player(Func<string, string?> content)
    {
        _server = new LocalServer(new ServerSettings { Content = content, BeginsInTown = true });
        Host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly], Server = _server.Address });
        Host.Log.Written += (_, text) => Console.Error.WriteLine(text);
        _spectator = new Spectator(Host);
        _server.Start();
        Host.Service<StageWish>().Stage = Stage;
        Host.Scenes.Load(Scene.OSTREL_SCENE);
    }

    public Host Host { get; }

    /// <summary>Since somebody cleared them.</summary>
    public List<StepNote> Notes { get; } = [];

    /// <summary>
    /// True only when a tap on a cell would count as a new shot: the stage is loaded, nothing is
    /// changing or waiting, and no cell is selected yet. The check for an instance comes before the
    /// first use of the game's parts, which may not exist in other scenes.
    /// </summary>
    private static bool IsShotAwaited => SceneManager.IsIngameScene && SceneManager.State == SceneManager.SceneLoadingState.END
        && Game.HasInstance() && Game.Cycle.IsShotAwaited
        && !Game.Shooter.IsChanging && !Game.Cycle.IsWaiting() && !Game.Shooter.SelectedCell.Exists();

    private Button? Guest => Host.Scenes.FindAll<Button>().Find(button => button.Object.Name == "Guest");
    private BaseDialogue? Message => Host.Scenes.Find<BaseDialogue>();

    public void Step(int count)
    {
        for (; count > 0; count--)
        {
            // Each step gets a note of its own. The spectator's work comes after it and isn't
            // counted.
            Note(() => Host.Step());
            _spectator.Watch();
        }
    }

    public void ReachShot() => Reach(() => IsShotAwaited);

    /// <summary>As a guest, and says that it is all right.</summary>
    public void SignIn()
    {
        // It looks alive a little before it is.
        for (; !Message.Exists(); Step(Clock.StepsPerSecond))
            if (Guest is { } guest) Tap(guest.Object);
        // The loop above ends only when a message exists; its first button is the one that agrees.
        Tap(Message!.Object.Find<Button>()!.Object);
    }

    public void PlayToResult()
    {
        while (true)
        {
            // A turn can end in three ways: another shot, a cleared stage or an offer to continue.
            // The offer is accepted through "Normal" and play goes on, so only a cleared stage
            // ends the loop.
            Reach(() => IsShotAwaited || UIManager.IsActivated<StageClearPopup>() || UIManager.IsActivated<ContinuePopup>());
            if (UIManager.IsActivated<StageClearPopup>()) return;
            if (UIManager.IsActivated<ContinuePopup>()) Tap(UIManager.GetUI<ContinuePopup>()!.Object.FindNamed("Normal")!);
            else Shoot();
        }
    }

    /// <summary>From the result to the stage's first shot again, by way of the town.</summary>
    public void GoOn()
    {
        Step(5 * Clock.StepsPerSecond);
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        // The popup below belongs to the town, so the scene has to be loaded completely first.
        Reach(() => SceneManager.IsHomeScene && SceneManager.State == SceneManager.SceneLoadingState.END);
        HomeEntryPopup.Begin(Stage, failed: message => throw new InvalidOperationException(message));
        ReachShot();
    }

    public async ValueTask DisposeAsync()
    {
        // The spectator uses the host and goes first. The host's storage is deleted once the host
        // has closed, and the server stays until its client is gone.
        _spectator.Dispose();
        Host.Dispose();
        Directory.Delete(Host.Storage.Location, recursive: true);
        await _server.DisposeAsync();
    }

    private void Reach(Func<bool> condition)
    {
        // Gives up after a minute of game time, however long that really takes. The condition is
        // checked before each step, so one that already holds costs no step, and one that comes
        // true in the last step still counts.
        for (var left = 60 * Clock.StepsPerSecond; !condition(); left--)
        {
            if (left == 0) throw new TimeoutException($"Nothing happens any more. {(Game.HasInstance() ? Game.Cycle.CurrentCycleName : "")}");
            Step(1);
        }
    }

    private void Shoot()
    {
        var shot = _taste.Choose();
        // If the player's choice isn't the bubble that is loaded, the two are exchanged first. The
        // tap has to wait until that change is over.
        if (shot.BubbleID != Game.Shooter.ShootBubbleId)
        {
            Game.Shooter.ExchangeBubble();
            Reach(() => !Game.Shooter.IsChanging);
        }
        Tap(shot.Cell!.Object);
    }

    private void Tap(SceneObject thing) => Note(() => Host.Tap(thing));

    private void Note(Action steps)
    {
        // Time and bytes are those of this thread alone; work on other threads doesn't show. The
        // note is added after both were read, so a growing list isn't counted.
        var (start, time, bytes) = (Stopwatch.GetTimestamp(), ThreadTime.Milliseconds, GC.GetAllocatedBytesForCurrentThread());
        steps();
        (time, bytes) = (ThreadTime.Milliseconds - time, GC.GetAllocatedBytesForCurrentThread() - bytes);
        // Behind the cover, which comes and goes in its own time.
        var isOpening = SceneManager.State is SceneManager.SceneLoadingState.LOADING or SceneManager.SceneLoadingState.WAIT_SCENE_PREPARE;
        // While a scene opens, real time counts too, but at least one frame. At 60 steps a second,
        // a step of 4 ms would be noted as 16.7 and one of 40 ms as 40; outside of that it is 0.
        Notes.Add(new StepNote(time, bytes, isOpening ? Math.Max(Stopwatch.GetElapsedTime(start).TotalMilliseconds, Frame) : 0));
    }
}
