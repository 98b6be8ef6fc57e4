/*
 * Notes the time when the host pauses and, when focus returns, shows the pause check and asks the
 * server for churros and time. Whether the request succeeds or fails, the absence is then
 * measured, and a long one ends at the intro. The handlers are attached only while the bar is
 * enabled, and the away flag lives in a host service, where static readers find it.
 */
using PB.Stage;

namespace Zorpa;

/// <summary>Somebody who left the game during a stage comes back to a pause, or to the title after a long time.</summary>
public partial class InGameTopBg
{
    /// <summary>
    /// In milliseconds, 1,800,000; an absence of exactly that length still stays in the stage.
    /// </summary>
    private const long LongestAbsence = 30 * 60 * 1000;

    private long _gamePauseTime;

    /// <summary>The player looks at something else than the game.</summary>
    public static bool IsApplicationPaused
    {
        get => Host.Current.Service<Absence>().IsAway;
        private set => Host.Current.Service<Absence>().IsAway = value;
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

    private void OnApplicationPause()
    {
        _gamePauseTime = TimeManager.NowUnixTimeMilliSeconds;
        IsApplicationPaused = true;
    }

    private void OnApplicationFocus(bool hasFocus)
    {
        // Focus that returns without a pause before it changes nothing.
        if (!hasFocus || !IsApplicationPaused) return;
        // Copied, because another pause could overwrite the field before the reply comes.
        var since = _gamePauseTime;
        Server.Request<PBUserChurros>(ServerAPI.CHURROS_TIME_CHECK, reply =>
        {
            AppDirector.Player?.Wallet.SetChurros(reply.Churros, reply.ChurrosRegenStart);
            TimeManager.SetServerTime(reply.TimeStamp);
            LeaveAfterLongAbsence(since);
        }, _ => LeaveAfterLongAbsence(since));
        IsApplicationPaused = false;
        CheckShowPause();
    }

    private static void LeaveAfterLongAbsence(long since)
    {
        if (TimeManager.NowUnixTimeMilliSeconds - since <= LongestAbsence) return;
        Host.Current.Clock.Scale = 1;
        Util.Instance.StopRoutines();
        AppDirector.GotoIntro();
    }

    private sealed class Absence
    {
        public bool IsAway { get; set; }
    }
}
