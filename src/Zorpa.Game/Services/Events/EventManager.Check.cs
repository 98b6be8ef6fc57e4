using PB.Content;
using PB.Enum;

namespace Zorpa;

// Keeps the content current: the server sends only the sections that have changed.
public static partial class EventManager
{
    /// <summary>The device's copy was read since the program began; it is never written again then.</summary>
    public static bool LocalResponseLoadSuccess { get => Current.IsCopyRead; private set => Current.IsCopyRead = value; }

    /// <summary>Asks the server for news, then calls one of the two. Who asks during a running check hears of that one.</summary>
    public static void Check(Action? callback = null, Action? failCallback = null)
    {
        var isRunning = Server.IsUnderWay(ServerAPI.EVENT_HASH_CHECK);
        // A check that was stopped told nobody.
        if (!isRunning) (Current.Checked, Current.CheckFailed) = (null, null);
        Current.Checked += callback;
        Current.CheckFailed += failCallback;
        if (isRunning) return;

        if (EventInfo is null && Server.GetLocalRequest<PBContentResponse>(ServerAPI.EVENT_HASH_CHECK) is { } copy)
        {
            LocalResponseLoadSuccess = true;
            UpdateEventInfo(copy);
        }
        if (!Server.IsLoginSuccess)
        {
            if (EventInfo is { } held) OnChecked(held);
            else OnCheckFailed(0);
            return;
        }
        Server.Request<PBContentResponse>(ServerAPI.EVENT_HASH_CHECK, PBContentRequest.For(EventInfo), OnChecked, OnCheckFailed);
    }

    public static void OnSuccessCheck(PBContentResponse reply, Action? callback)
    {
        EventInfo ??= new PBContentResponse();
        if (reply.TotalHash != EventInfo.TotalHash) UpdateEventInfo(reply);
        UpdateEventIcons();
        UpdateEventBadges();
        callback?.Invoke();
    }

    /// <summary>Takes over a reply or the device's copy of one.</summary>
    public static void UpdateEventInfo(PBContentResponse reply)
    {
        EventInfo ??= new PBContentResponse();
        if (!LocalResponseLoadSuccess && EventInfo.TotalHash == "")
            Server.SetLocalRequest(ServerAPI.EVENT_HASH_CHECK, reply);
        foreach (var type in EventInfo.Take(reply))
        {
            if (type == PBContentType.GameConfigContent) Configure(EventInfo.GameConfig);
            else if (type == PBContentType.ItemSaleEventContent) ItemSaleEvent.SetSaleEventItems(EventInfo.ItemSaleEvent);
        }
    }

    /// <summary>Back at the title: everything is asked for anew, and the device's copy counts no more. Somebody else may play next.</summary>
    public static void ResetEventData()
    {
        EventInfo = new PBContentResponse();
        ClearPopupEventQueue();
        Current.AttendedEvents.Clear();
        Current.LimitedRewards.Clear();
        Current.RewardedPopups.Clear();
        Current.WinsInRow = null;
    }

    private static void OnChecked(PBContentResponse reply) => OnSuccessCheck(reply, EndCheck().Checked);

    private static void OnCheckFailed(long code)
    {
        OstrelService.VulmWarn($"{code}, Event Check is failed", "", "");
        EndCheck().Failed?.Invoke();
    }

    /// <summary>Who asks from now on begins another check.</summary>
    private static (Action? Checked, Action? Failed) EndCheck()
    {
        var waiting = (Current.Checked, Current.CheckFailed);
        (Current.Checked, Current.CheckFailed) = (null, null);
        return waiting;
    }

    private static void Configure(PBGameConfig config)
    {
        if (config.ChurrosRegen() is { } time) Wallet.CHURROS_EARN_M_SECOND = (int)time.TotalMilliseconds;
        if (config.IsFacebookOn() is { } isOn) Setting.IsFacebookOn = isOn;
    }
}
