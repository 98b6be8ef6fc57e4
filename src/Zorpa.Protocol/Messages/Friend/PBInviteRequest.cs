using Zorpa;

namespace PB.Friend;

public sealed partial class PBInviteRequest : Message
{
    /// <summary>The invitation for the friends chosen in the login provider's own dialogue; null when none was.</summary>
    public static PBInviteRequest? For(IReadOnlyCollection<string> keys) =>
        keys.All(string.IsNullOrEmpty) ? null : new() { Inviter = { keys } };
}
