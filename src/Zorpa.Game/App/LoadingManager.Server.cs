namespace Zorpa;

/// <summary>The cover for whoever waits for the server.</summary>
public sealed partial class LoadingManager
{
    private readonly HashSet<Hold> _holds = [];

    /// <summary>
    /// For what takes its time without a request of <see cref="Server"/>, which covers by itself. Nobody counts: the first one
    /// to hide it takes it away.
    /// </summary>
    public static void ShowServerConnectEffect()
    {
        Instance.Init(LoadingFlag.SERVER, null);
        Instance.Cover(LoadingFlag.SERVER);
    }

    /// <summary>Unless somebody holds it.</summary>
    public static void HideServerConnectEffect() => Instance.Uncover(LoadingFlag.SERVER);

    /// <summary>
    /// Keeps the cover until this is disposed, whoever hides it meanwhile. A routine that is <c>using</c> it sends several
    /// requests under one cover.
    /// </summary>
    public static IDisposable HoldServerConnectEffect()
    {
        if (!IsServerLoadingShow) ShowServerConnectEffect();
        var hold = new Hold(Instance);
        Instance._holds.Add(hold);
        return hold;
    }

    private sealed class Hold(LoadingManager covers) : IDisposable
    {
        public void Dispose()
        {
            if (covers._holds.Remove(this)) covers.Uncover(LoadingFlag.SERVER);
        }
    }
}
