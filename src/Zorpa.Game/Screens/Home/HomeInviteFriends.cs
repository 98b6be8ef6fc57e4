namespace Zorpa;

/// <summary>Invites friends into the game.</summary>
[Bundleable("Home_P_InviteFriends")]
[Later("the list")]
public class HomeInviteFriends : BaseUI;
