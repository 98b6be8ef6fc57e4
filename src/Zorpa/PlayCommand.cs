/*
 * Opens the window, runs the game in it and returns when the window closes. Run reads the
 * settings, makes server, window and host in this order, and then opens a replay, a single thing
 * or the game itself. Sound, rehearsal and file check wait for the window's Appeared event, so
 * that they don't hold up the first picture. At the end the using declarations release the host
 * before the window, and the server last.
 */
using System.Collections;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Zorpa;

/// <summary>Opens the window and plays.</summary>
internal sealed class PlayCommand : ICommand
{
    public string Help => """
        play [--look NAME | --replay FILE] [--lang en|ja|ko|th|tw] [--size 640x1136] [--drawing best|opengl|memory]
             [--stage N] [--storage FOLDER] [--server ADDRESS] [--offer FOLDER] [--link LINK] [--developer on|login]
             [--timing on]
          Opens the window with the game, with one stage of it, or with whatever "look" can show. The word "play" can be
          left out, and each option can stand in the environment instead: ZORPA_DRAWING=memory. What the content build made
          in another folder is newer content for players: --offer lets the game download it. --link tells the game
          which link the player followed to start it.
          --replay shows a game that "autoplay" has kept, twice as fast; after its last shot you can play on. With --developer
          your own last stage is kept, too, as Saved/replay/TodayTest.json in the storage folder.
          For developers the server on this machine opens any stage, and the button "Tools" leads to theirs: in a stage what each
          shot would pop, elsewhere scenes such as BundleTestScene, which --look opens alone. With "login" it also asks who you
          want to be, and lets you in as whoever has that number.
        """;

    public async Task<int> Run(string[] words)
    {
        Allocator.Tidy();
        var settings = PlaySettings.Read(words);
        // Somebody else's game changes nothing of the player's.
        var storage = settings.Replay is null ? settings.Storage : new HostSettings().StorageFolder;
        await using var server = new Backend.LocalServer(new Backend.ServerSettings
        {
            File = Path.Combine(storage, "progress.db"),
            Notices = Path.Combine(storage, "notices.json"),
            ContentFolder = settings.Offer,
            Time = TimeProvider.System,
            IsForDevelopers = settings.IsForDevelopers,
            BeginsInTown = settings.Stage is not null,
            Log = Console.Error.WriteLine,
        });
        // The server stays unstarted for a replay, and when --server names another one, whose
        // address the host then gets instead.
        if (settings.Server is null && settings.Replay is null) server.Start();
        // The window comes before the host because the host takes its screen size and graphics
        // from it.
        using var window = new Window(new WindowSettings { Size = settings.Size, Drawing = settings.Drawing });
        using var host = new Host(Beginning.Settings with
        {
            ScreenSize = window.Size,
            Graphics = window.Graphics,
            StorageFolder = storage,
            PicturesFolder = Environment.GetFolderPath(
                Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify),
            Server = settings.Server is { } other ? Task.FromResult(other) : server.Address,
            Link = settings.Link,
            Language = settings.Language ?? SystemLanguage.Read(),
            Time = TimeProvider.System,
            Seed = Environment.TickCount,
        });
        host.Log.Written += (level, text) => Console.Error.WriteLine($"{level}: {text}");
        Setting.IsForDevelopers = settings.IsForDevelopers;
        host.Scenes.Loaded += (_, _) => TidyMemory();
        // The wish has to be stored before a scene opens. A stage that doesn't exist throws here,
        // before anything is shown.
        if (settings.Stage is { } stage) Wish(host, stage);
        // This is also true with --stage alone, while the workshop further down needs --developer.
        if (settings.IsForDevelopers)
        {
            ReplayWriter.WriteGames(host);
            host.Quitting += ReplayRecorder.RecordQuit;
        }
        // A replay goes before --look, and either one goes before the game, when several are
        // given.
        if (settings.Replay is { } file) ReplayGame.Open(host, file);
        else if (settings.Look is { } thing) Samples.Show(host, thing);
        else Begin(host, settings.Developer == DeveloperMode.Login ? Beginning.LoginScene : Beginning.Scene);
        if (settings.Developer != DeveloperMode.Off) Workshop.Open();
        // Whatever the first picture doesn't need waits for it.
        Speaker? speaker = null;
        // Both variables stand outside the handler so that they can be disposed after the window
        // has closed.
        Rehearsal? rehearsal = null;
        window.Appeared += () =>
        {
            speaker = new Speaker(host);
            if (settings.Replay is not null) host.Run(SoundManager.Init(Game.PlayInGameBgm));
            else if (settings.Look is not null) host.Run(SoundManager.Init(SoundManager.PlayHomeBgm));
            else host.Run(Prepare());
            if (settings.Timing) host.Run(TellScenes());
        };
        // Ctrl+C in the terminal ends the game like its window's close button, so that everything is saved.
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        window.Run(host);
        // Either can still be null: the speaker if the window never appeared, the rehearsal also
        // for a replay, for --look, or where code isn't compiled at run time. They go before the
        // host that they were made with.
        speaker?.Dispose();
        rehearsal?.Dispose();
        return 0;

        IEnumerator Prepare()
        {
            // Splashes leave time for it; who chose a stage waits for that alone.
            if (settings.Stage is not null) yield return Wait.Until(() => SceneManager.IsIngameScene);
            // What was published is compiled already.
            if (RuntimeFeature.IsDynamicCodeCompiled) rehearsal = new Rehearsal(host);
            // In a game begun with --stage this comes only after the wait above, so reading
            // through the files doesn't compete with loading the stage.
            FileCheck.Start(host);
        }

        void Close(PosixSignalContext signal)
        {
            // Without this the signal's default handling would end the process before the window
            // could close in its usual way.
            signal.Cancel = true;
            window.Close();
        }
    }

    /// <summary>Lets the game begin with a stage of its own server.</summary>
    internal static void Wish(Host host, int stage)
    {
        const string folder = "stages/main";
        // Cuts the folder and its slash off each name: "stages/main/12" loses 12 characters and
        // leaves 12. int.Parse throws on a name that isn't a number, so this folder may hold
        // nothing else.
        var all = host.Assets.BuiltInNames<string>(folder).Select(name => int.Parse(name[(folder.Length + 1)..])).ToList();
        if (!all.Contains(stage)) throw new UsageException($"There is no stage {stage}; --stage takes a number from {all.Min()} to {all.Max()}.");
        host.Service<StageWish>().Stage = stage;
    }

    private static void Begin(Host host, string scene)
    {
        // An error is swallowed only if the check then finds damaged files; any other goes on to
        // the caller. The check runs in the filter, so a start that succeeds doesn't pay for it.
        // The notice to the player comes from FileCheck, which Prepare starts.
        try
        {
            Showcase.Open(host, scene);
        }
        catch (Exception error) when (BundleCheck.Run(host).Count > 0)
        {
            // The window opens all the same, so that the player hears of it.
            host.Log.Error(null, error);
        }
    }

    /// <summary>
    /// What the town and the way into a stage left behind goes back to the system. It takes some pictures' time, which nobody
    /// misses behind a cover.
    /// </summary>
    private static void TidyMemory()
    {
        // This collection stops the game's threads while it compacts the heap, so it is limited to
        // the moment when a stage has loaded and isn't done for other scenes.
        if (SceneManager.IsIngameScene) GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>How long it took until the player saw the first picture, then each new scene.</summary>
    private static IEnumerator TellScenes()
    {
        Console.WriteLine($"First picture after {SinceStart.TotalMilliseconds:0} ms");
        // The loop has no end of its own. It tells a scene once its name differs from the last one
        // and loading has reached UNCOVER, so loading the same scene again prints nothing.
        for (var seen = SceneManager.GetCurrentSceneName(); ; seen = SceneManager.GetCurrentSceneName())
        {
            while (SceneManager.GetCurrentSceneName() == seen || SceneManager.State < SceneManager.SceneLoadingState.UNCOVER) yield return null;
            Console.WriteLine($"{SceneManager.GetCurrentSceneName()} after {SinceStart.TotalMilliseconds:0} ms");
        }
    }

    /// <summary>
    /// Counts from the start of the process, so what the runtime needed before Run is included.
    /// StartTime is local time and has to be converted before the subtraction.
    /// </summary>
    private static TimeSpan SinceStart => TimeProvider.System.GetUtcNow() - Process.GetCurrentProcess().StartTime.ToUniversalTime();
}
