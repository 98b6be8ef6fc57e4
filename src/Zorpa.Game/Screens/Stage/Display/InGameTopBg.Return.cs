using PB.Stage;

namespace Zorpa;

/// <summary>Somebody who left the game during a stage comes back to a pause, or to the title after a long time.</summary>
public partial class InGameTopBg
{
    /// <summary>The player looks at something else than the game.</summary>
    public static bool IsApplicationPaused => Left is not null;

    /// <summary>When the player left. The next stage may have come in meanwhile, with another bar.</summary>
    private static long? Left
    {
        get => Host.Current.Service<Absence>().Since;
        set => Host.Current.Service<Absence>().Since = value;
    }

    protected override void OnEnabled()
    {
        Host.Paused += OnApplicationPause;
        Host.FocusChanged += OnApplicationFocus;
    }

    protected override void OnDisabled()
    {
        Host.Paused -= OnApplicationPause;
        Host.FocusChanged -= OnApplicationFocus;
    }

    private void OnApplicationPause() => Left = TimeManager.NowUnixTimeMilliSeconds;

    private void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus || Left is not { } since) return;
        EndAbsence(since);
        Left = null;
        CheckShowPause();
    }

    /// <summary>The player is back.</summary>
    protected virtual void EndAbsence(long since) => Server.RequestQuietly<PBUserChurros>(
        ServerAPI.CHURROS_TIME_CHECK, _ => AppDirector.LeaveAfterLongAbsence(since), _ => AppDirector.LeaveAfterLongAbsence(since));

    private sealed class Absence
    {
        /// <summary>It ends with the player's return, even where there is no bar to notice.</summary>
        public Absence()
        {
            var host = Host.Current;
            host.FocusChanged += hasFocus =>
            {
                if (hasFocus) host.Post(() => Since = null);
            };
        }

        public long? Since { get; set; }
    }
}
