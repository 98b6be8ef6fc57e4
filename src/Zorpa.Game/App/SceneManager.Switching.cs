using System.Collections;
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>
/// One switch at a time. A scene that is asked for meanwhile follows without uncovering the one before, and of several
/// only the last one counts.
/// </summary>
public sealed partial class SceneManager
{
    /// <summary>How far a scene gets that waits to be let in.</summary>
    private const float Loaded = 0.9f;

    public enum SceneLoadingState { NONE, COVER, LOADING, WAIT_SCENE_PREPARE, UNCOVER, END }

    /// <summary>COVER from the start of the program to the first switch.</summary>
    public static SceneLoadingState State => Shared.State;

    /// <summary>The cover of the running switch, or of the last one.</summary>
    public static LoadingFlag CurrentLoadingFlag => Shared.Flag;

    /// <summary>The cover opens a screen at home, so the home itself opens none.</summary>
    public static bool IsOpenedUIByLoading => CurrentLoadingFlag == LoadingFlag.OPENUI;

    private static Switch Shared => Host.Current.Service<Switch>();

    /// <summary>The scene in which the player will be when everything asked for is done.</summary>
    private static string Destination => (Shared.Next ?? Shared.Coming)?.Scene ?? GetCurrentSceneName();

    /// <summary>
    /// A new scene calls this when it can be seen. The one that is being left may still be about to say so; that is not
    /// meant for the next one.
    /// </summary>
    public static void CompleteScenePrepare()
    {
        if (Shared.HasArrived) Shared.WaitsForScene = false;
    }

    /// <summary>To wait until the player sees the scene.</summary>
    public static IEnumerator WaitEndLoading()
    {
        if (State is SceneLoadingState.NONE or SceneLoadingState.END) yield break;
        while (State != SceneLoadingState.END) yield return null;
    }

    public static void LoadScene(string scene, LoadingFlag flag, LoadingHash? options = null)
    {
        Shared.Next = new Request(scene, flag, options);
        if (!Shared.IsRunning) Instance?.Run(LoadSceneOperation());
    }

    private static IEnumerator LoadSceneOperation()
    {
        var (covers, current, painter) = (LoadingManager.Instance, Shared, Host.Current.Painter);
        var raised = LoadingFlag.NONE;
        current.IsRunning = true;
        while (current.Begin() is { } request)
        {
            // Without a cover of its own it comes in behind the one that is still there.
            var flag = request.Flag == LoadingFlag.NONE ? raised : request.Flag;
            current.State = SceneLoadingState.COVER;
            yield return Attempt(Cover(flag, request.Options));
            if (flag != raised) covers.Uncover(raised);
            raised = flag;
            if (current.Next is not null) continue;

            GC.Collect();
            current.State = SceneLoadingState.LOADING;
            yield return Attempt(LoadSceneByAsync(request.Scene, raised));
            current.Coming = null;

            current.State = SceneLoadingState.WAIT_SCENE_PREPARE;
            // Also until it can be drawn at once: the cover would stop in mid-air.
            while (current.Next is null && (!painter.Prepare().IsCompleted || current is { WaitsForScene: true, HasArrived: true }))
                yield return null;
            if (current.Next is not null) continue;

            current.State = SceneLoadingState.UNCOVER;
            var uncovering = Instance.Run(covers.UncoverScreen_Enumerator(raised));
            while (uncovering.IsRunning && current.Next is null) yield return Wait.EndOfStep;
            uncovering.Stop();
            if (current.Next is not null) continue;
            covers.Uncover(raised);
            raised = LoadingFlag.NONE;
        }
        current.IsRunning = false;
        current.State = SceneLoadingState.END;
    }

    private static IEnumerator Cover(LoadingFlag flag, LoadingHash? options)
    {
        LoadingManager.Instance.Init(flag, options);
        yield return LoadingManager.Instance.CoverScreen_Enumerator(flag);
    }

    private static IEnumerator LoadSceneByAsync(string scene, LoadingFlag flag)
    {
        var loading = Host.Current.Scenes.Load(scene);
        loading.MayActivate = false;
        yield return Attempt(LoadingManager.Instance.DoStuff_Enumerator(flag));
        while (!loading.IsDone)
        {
            yield return null;
            loading.MayActivate = loading.Progress >= Loaded;
        }
        yield return null;
    }

    /// <summary>
    /// Over also when the steps fail, which the log tells: a missing scene or a broken cover leaves the player where he is,
    /// and never behind a cover for good. What follows happens in the same step, so that between two covers nothing is
    /// seen or touched.
    /// </summary>
    private static IEnumerator Attempt(IEnumerator steps) => Util.UntilOver(Instance.Run(steps));

    private sealed record Request(string Scene, LoadingFlag Flag, LoadingHash? Options);

    private sealed class Switch
    {
        private LoadedScene? _left;

        public SceneLoadingState State { get; set; } = SceneLoadingState.COVER;
        public LoadingFlag Flag { get; private set; }
        public bool IsRunning { get; set; }
        public bool WaitsForScene { get; set; }

        /// <summary>Asked for, while another switch runs.</summary>
        public Request? Next { get; set; }

        /// <summary>On its way until its scene is there.</summary>
        public Request? Coming { get; set; }

        public bool HasArrived => Host.Current.Scenes.Active != _left;

        public Request? Begin()
        {
            (Coming, Next) = (Next, null);
            if (Coming is null) return null;
            (State, Flag, WaitsForScene, _left) = (SceneLoadingState.NONE, Coming.Flag, true, Host.Current.Scenes.Active);
            return Coming;
        }
    }
}
