using System.Collections;

namespace Zorpa;

/// <summary>
/// The covers over whatever takes its time: one of each kind, made when it is first needed. They lie above all screens.
/// </summary>
public sealed partial class LoadingManager : Singleton<LoadingManager>
{
    private readonly Dictionary<LoadingFlag, LoadingCanvasInfo> _canvases = [];

    public enum LoadingFlag { NONE, DEFAULT, OPENUI, SERVER, BILLING }

    public static bool IsServerLoadingShow => HasInstance() && Instance.CoverOf(LoadingFlag.SERVER) is { IsShown: true };

    public static bool IsLoadingActive
    {
        get
        {
            if (!HasInstance()) return false;
            foreach (var info in Instance._canvases.Values)
                if (info.Canvas is { IsShown: true }) return true;
            return false;
        }
    }

    /// <summary>A cover lets nothing of the screen be seen.</summary>
    public static bool IsScreenHidden
    {
        get
        {
            foreach (var info in Instance._canvases.Values)
                if (info.Canvas is { HidesScreen: true }) return true;
            return false;
        }
    }

    /// <summary>
    /// A new <see cref="UIManager"/> is there. Covers that were made before lie on its PAUSE canvas already and live on.
    /// </summary>
    public static void Initialize()
    {
        if (!HasInstance()) return;
        var canvases = Instance._canvases;
        foreach (var (flag, info) in canvases)
            if (!info.Canvas.Exists()) canvases.Remove(flag);
    }

    /// <summary>Options from keys and values by turns.</summary>
    public static LoadingHash? Table(params object?[] keysAndValues) => OptionTable.From<LoadingHash>(keysAndValues);

    /// <summary>Makes the cover when there is none yet, still hidden, and hands it the options.</summary>
    public void Init(LoadingFlag flag, LoadingHash? options)
    {
        if (flag == LoadingFlag.NONE) return;
        if (!CoverOf(flag).Exists()) Make(flag);
        CoverOf(flag)?.Init(options);
    }

    /// <summary>In front of all others.</summary>
    public void Cover(LoadingFlag flag)
    {
        if (CoverOf(flag) is not { } cover) return;
        cover.Cover();
        cover.Object.SiblingIndex = int.MaxValue;
    }

    public void Uncover(LoadingFlag flag)
    {
        if (flag != LoadingFlag.SERVER || _holds.Count == 0) CoverOf(flag)?.Uncover();
    }

    /// <summary>So that a message can be read that lies above it.</summary>
    public void UncoverLoadingImageOnly(LoadingFlag flag) => CoverOf(flag)?.UncoverLoadingImageOnly();

    public IEnumerator CoverScreen_Enumerator(LoadingFlag flag)
    {
        if (CoverOf(flag) is { } cover) cover.Object.SiblingIndex = int.MaxValue;
        yield return CoverOf(flag)?.CoverEnumerator();
    }

    public IEnumerator DoStuff_Enumerator(LoadingFlag flag)
    {
        yield return CoverOf(flag)?.DoStuffEnumerator();
    }

    public IEnumerator UncoverScreen_Enumerator(LoadingFlag flag)
    {
        yield return CoverOf(flag)?.UncoverEnumerator();
    }

    private BaseLoading? CoverOf(LoadingFlag flag) =>
        _canvases.TryGetValue(flag, out var info) && info.Canvas.Exists() ? info.Canvas : null;

    private void Make(LoadingFlag flag)
    {
        // Before there are screens, there is nothing to cover.
        if (!UIManager.HasInstance || QuentaResources.Loading(flag) is not { } cover) return;
        UIManager.PutUIToCanvas(UICanvasType.PAUSE, cover);
        cover.Transform.ResetTransformLocal();
        cover.IsActive = false;
        _canvases[flag] = new LoadingCanvasInfo(flag, cover.Need<BaseLoading>());
    }

    public readonly record struct LoadingCanvasInfo(LoadingFlag Flag, BaseLoading Canvas);
}
