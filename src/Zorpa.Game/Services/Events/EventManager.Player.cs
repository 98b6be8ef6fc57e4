using PB.UserContent;

namespace Zorpa;

// What the player has done with the content: missions, attendance and rewards.
public static partial class EventManager
{
    /// <summary>Null until the server told it. Missions and attendance change in here until the next reply.</summary>
    public static PBUserContentResponse? UserEventInfo { get => Current.OfPlayer; set => Current.OfPlayer = value; }

    public static bool RequestUserEvent => Server.IsUnderWay(ServerAPI.USER_CONTENT_CHECK);

    /// <summary>Asks how the player stands, and with the answer the town begins.</summary>
    /// <param name="failed">The caller tells the player.</param>
    public static void UpdateUserContents(Action? failed = null)
    {
        if (!RequestUserEvent)
            Server.RequestQuietly<PBUserContentResponse>(ServerAPI.USER_CONTENT_CHECK, OnUserContents, failed is null ? null : _ => failed());
    }

    public static void UpdateUserItemInfos()
    {
        if (UserEventInfo is not { } contents) return;
        foreach (var item in contents.UserItems) AppDirector.Player?.SetItems(item.ItemId, item.Amount);
    }

    private static void OnUserContents(PBUserContentResponse reply)
    {
        UserEventInfo = reply;
        ValidateCharMission();
        ReopenHeart();
        InitializeGacha();
        InitializeMission();
        InitializeAttendance();
        InitializeLimitReward();
        UpdateUserItemInfos();
        Host.Current.Scenes.Find<Home>()?.StartHome();
    }
}
