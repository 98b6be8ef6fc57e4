using PB.Auth;
using PB.Common;
using PB.Stage;

namespace Zorpa;

/// <summary>Somebody who left the game outside of a stage comes back to where he was, or to the title after a long time.</summary>
public sealed partial class AppDirector
{
    private const long LongestAbsence = 30 * 60 * 1000;

    private long _gamePauseTime;

    /// <summary>The player left outside of a stage and isn't back yet.</summary>
    public static bool IsApplicationPaused { get => Shared.IsApplicationPaused; private set => Shared.IsApplicationPaused = value; }

    /// <summary>The stage itself sees to an absence, unless a preview lies over it.</summary>
    private static bool IsInStage => SceneManager.IsIngameScene && !SkillPreviewGame.IsBusy;

    /// <summary>After that long the server may have forgotten the player, and the town looks different.</summary>
    public static void LeaveAfterLongAbsence(long since)
    {
        if (TimeManager.NowUnixTimeMilliSeconds - since <= LongestAbsence) return;
        Host.Current.Clock.Scale = 1;
        if (Util.HasInstance()) Util.Instance.StopRoutines();
        GotoIntro();
    }

    private void OnPaused()
    {
        if (IsBillingBusy) return;
        _gamePauseTime = TimeManager.NowUnixTimeMilliSeconds;
        if (!IsInStage) IsApplicationPaused = true;
        PlanNotice();
    }

    /// <summary>On a computer players look at something else without putting the window away.</summary>
    private void OnFocusChanged(bool hasFocus)
    {
        if (IsBillingBusy) return;
        if (hasFocus) Welcome();
        else PlanNotice();
    }

    private void Welcome()
    {
        Notification.CancelAllNotification();
        if (SceneManager.IsIntroScene || SceneManager.IsLoginScene) return;
        if (!IsInStage && IsApplicationPaused)
        {
            IsApplicationPaused = false;
            var since = _gamePauseTime;
            Server.RequestQuietly<PBUserChurros>(
                ServerAPI.CHURROS_TIME_CHECK, _ => LeaveAfterLongAbsence(since), _ => LeaveAfterLongAbsence(since));
        }
        else Home.Greet();
        CheckOstrelAuth(Authorize);
    }

    private static void Authorize() => Server.RequestQuietly<PBSuccessResponse>(
        ServerAPI.AUTHORIZE,
        new PBAuthRequest { OstrelToken = OstrelManager.AccessToken },
        _ => Debug.Log("AUTHORIZE success"),
        code => Debug.Log("AUTHORIZE fail", code));

    private static void PlanNotice()
    {
        Notification.CancelAllNotification();
        Notification.SetChurrosLocalNotification();
    }
}
