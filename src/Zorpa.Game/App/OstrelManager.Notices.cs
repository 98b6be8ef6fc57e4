/*
 * Fetches the platform's notices and lets the gravest open one decide whether the player goes on.
 * CheckNotice starts FetchNotices, which waits for the answer and passes it to CheckQJVPayload.
 * That method keeps the version and store links, then shows one dialogue at most: a forced update
 * comes before maintenance, and maintenance before an optional update. With none of these open,
 * endAction runs at once.
 */
using System.Collections;
using Zorpa.Sdk;
using static Zorpa.DialogueHash;
using Kind = Zorpa.Sdk.NotificationInfo.Type;

namespace Zorpa;

/// <summary>Notices that keep players out, or tell them of a newer game. Before anybody may go on, they are asked for.</summary>
public static partial class OstrelManager
{
    /// <summary>Seconds in which players see that another program opens.</summary>
    private const float StoreDelay = 1;

    /// <summary>
    /// Only the first three have a state of their own. Open system and page notices become NONE in
    /// StateOf, so they hold nobody up.
    /// </summary>
    private static readonly WUQNoticeServiceType[] WantedNotices =
    [
        WUQNoticeServiceType.WUQNoticeForceUpdate, WUQNoticeServiceType.WUQNoticeMaintenance, WUQNoticeServiceType.WUQNoticeUpdate,
        WUQNoticeServiceType.WUQNoticeSystem, WUQNoticeServiceType.WUQNoticePage,
    ];

    /// <summary>
    /// Each value has its own bit, so one variable can hold several open notices.
    /// </summary>
    [Flags]
    public enum PayloadState { NONE = 0, FORCE_UPDATE = 1, MAINTENANCE = 2, UPDATE = 4 }

    private static NoticeCheck Notices => Host.Current.Service<NoticeCheck>();

    /// <param name="endAction">The player may go on.</param>
    /// <param name="failAction">Nobody knows. None is heard of when the server can't be reached: the way leads to the title then.</param>
    /// <param name="stopAction">Nothing goes on: a notice leads out of the game.</param>
    public static void CheckNotice(Action? endAction, Action? failAction, Action? stopAction = null)
    {
        if (AppDirector.CheckNetworkState()) Util.Run(FetchNotices(endAction, failAction, stopAction));
    }

    public static void CheckQJVPayload(NotificationPayload payload, Action? endAction, Action? stopAction = null)
    {
        (AppDirector.LatestVersion, AppDirector.MarketAppLink, AppDirector.MarketBrowserLink) =
            (payload.appInfo().getVersion(), payload.appInfo().getMarketAppLink(), payload.appInfo().getMarketBrowserLink());
        // Closed notices don't count. With maintenance and an update both open the state is 2 | 4
        // = 6, and the branches below then choose maintenance and leave the update out.
        var state = payload.notificationInfoList().Where(IsOpen).Aggregate(PayloadState.NONE, (all, notice) => all | StateOf(notice));
        if (state.HasFlag(PayloadState.FORCE_UPDATE))
        {
            // stopAction follows as soon as the dialogue has been asked for, not when the player
            // answers it.
            ShowForceUpdateDialogue(payload);
            stopAction?.Invoke();
        }
        else if (state.HasFlag(PayloadState.MAINTENANCE)) ShowMaintenanceDialogue(payload, endAction, stopAction);
        else if (state.HasFlag(PayloadState.UPDATE)) ShowUpdateDialogue(payload, endAction);
        else endAction?.Invoke();
    }

    /// <summary>
    /// Both ways end the game: OK opens the store and then quits, cancelling quits at once.
    /// </summary>
    public static void ShowForceUpdateDialogue(NotificationPayload payload) => Show(
        payload, Kind.TypeForceupdate, () => Util.Run(GoToStore(() => ConfirmForceUpdate(payload.appInfo().getMarketAppLink()))), Util.Quit,
        DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false,
        DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, Localizator.ToLocalString("#ui_popup_update"));

    public static void ShowMaintenanceDialogue(NotificationPayload payload, Action? endAction, Action? stopAction = null)
    {
        // Users on the white list play on during maintenance. Without the service the comparison
        // is null == true, which is false, so the notice is shown.
        if (ServiceManager.getInstance().getService<WUQNoticeService>()?.isWhiteListUser() == true)
        {
            endAction?.Invoke();
            return;
        }
        // OK and cancel do the same, so no answer leads past the maintenance.
        Show(payload, Kind.TypeMaintenance, ConfirmMaintenance, ConfirmMaintenance, DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false);
        stopAction?.Invoke();
    }

    /// <summary>Offered once after each start of the platform.</summary>
    public static void ShowUpdateDialogue(NotificationPayload payload, Action? endAction)
    {
        // InitOstrel takes this mark back, so a later check in the same start goes straight on.
        if (Notices.IsUpdateOffered)
        {
            endAction?.Invoke();
            return;
        }
        Notices.IsUpdateOffered = true;
        // endAction is only the cancel callback: whoever refuses the update plays on, while OK
        // leads to the store and doesn't call it.
        Show(
            payload, Kind.TypeUpdate, () => Util.Run(GoToStore(() => ConfirmUpdate(payload.appInfo().getMarketAppLink()))), endAction,
            DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, Localizator.ToLocalString("#ui_popup_update"),
            DIALOGUE_TABLE_KEY_DONT_CLOSE_OK_BUTTON, true);
    }

    public static void ConfirmForceUpdate(string storeLink)
    {
        // The link goes out first, because quitting ends the program.
        ConfirmUpdate(storeLink);
        Util.Quit();
    }

    public static void ConfirmUpdate(string storeLink) => Host.Current.Web.Show(storeLink);

    public static void ConfirmMaintenance() => Util.Quit();

    /// <summary>Whoever leaves the scene meanwhile leaves this behind, with its cover.</summary>
    private static IEnumerator FetchNotices(Action? endAction, Action? failAction, Action? stopAction)
    {
        // Two values, because an answer may come without a payload: the wait has to end then, too.
        var (isAnswered, notices) = (false, default(NotificationPayload));
        using (LoadingManager.HoldServerConnectEffect())
        {
            var service = ServiceManager.getInstance().getService<WUQNoticeService>();
            // The callback fills both variables while the loop below looks once a step. Without
            // the service nothing is asked or awaited, and the payload stays null.
            service?.getNotice(true, WantedNotices, (_, payload, _) => (isAnswered, notices) = (true, payload), true);
            while (service is not null && !isAnswered) yield return null;
        }
        // The effect is released by now, before a dialogue or a callback follows. A null payload,
        // from a missing service or an empty answer, means failure.
        if (notices is not null) CheckQJVPayload(notices, endAction, stopAction);
        else failAction?.Invoke();
    }

    private static IEnumerator GoToStore(Action open)
    {
        AdjustService.SendEvent(AdjustService.Events.EVENT_UPDATE);
        // The hold ends after one real second, and only then is the store opened.
        using (LoadingManager.HoldServerConnectEffect()) yield return Wait.RealSeconds(StoreDelay);
        open();
    }

    /// <summary>Says what the first open notice of that kind says, above whatever covers the screen.</summary>
    private static void Show(NotificationPayload payload, Kind kind, Action okCallback, Action? cancelCallback, params object[] options)
    {
        // Without an open notice of this kind there is neither a dialogue nor a callback.
        // CheckQJVPayload therefore calls the methods above only after finding one.
        if (payload.notificationInfoList().Find(notice => notice.getType() == kind && IsOpen(notice)) is not { } notice) return;
        // The options continue the same list, so they have to come as a key followed by its value.
        Dialogue.ShowAboveCovers<MessageDialogue>(
            Dialogue.Table([DIALOGUE_TABLE_KEY_TITLE, notice.getTitle(), DIALOGUE_TABLE_KEY_DESCRIPTION, notice.getContent(), .. options]),
            okCallback, cancelCallback);
    }

    private static bool IsOpen(NotificationInfo notice) => notice.getStatus() == NotificationInfo.Status.StatusOpened;

    private static PayloadState StateOf(NotificationInfo notice) => notice.getType() switch
    {
        Kind.TypeForceupdate => PayloadState.FORCE_UPDATE,
        Kind.TypeMaintenance => PayloadState.MAINTENANCE,
        Kind.TypeUpdate => PayloadState.UPDATE,
        _ => PayloadState.NONE,
    };

    private sealed class NoticeCheck
    {
        public bool IsUpdateOffered { get; set; }
    }
}
