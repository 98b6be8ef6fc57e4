using PB.Event;

namespace Zorpa;

// Whoever invites friends while such an event runs gets something for each of its steps.
public static partial class EventManager
{
    /// <summary>Null when none runs.</summary>
    public static PBInviteEventMaster? InviteEvent => EventInfo?.InviteEvent?.Event.FirstOrDefault();

    /// <summary>How many friends the player has invited in each event, by its number.</summary>
    public static Dictionary<int, int> InvitedCount => Current.InvitedCount;

    /// <summary>There is still something to be had for invitations.</summary>
    public static bool HasInviteEvent => InviteEvent is { } running && running.IsRunning(InvitedIn(running));

    /// <summary>Buttons tell of the invitations.</summary>
    public static bool IsInviteEventIng =>
        EventInfo?.InviteEvent?.Event.Any(running => running.ShowsBadge(InvitedIn(running))) ?? false;

    /// <summary>How many friends were invited in the event that runs.</summary>
    public static void SetInviteEventCount(int count)
    {
        if (InviteEvent is { } running) InvitedCount[running.EventMaster.EventNo] = count;
    }

    private static int InvitedIn(PBInviteEventMaster running) => InvitedCount.GetValueOrDefault(running.EventMaster.EventNo);
}
