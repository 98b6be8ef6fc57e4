namespace Zorpa;

/// <summary>Friends, and the churros that go between them.</summary>
[Bundleable("Home_P_Friends")]
[Later("the list")]
public class HomeFriends : BaseUI
{
    /// <summary>How many churros the player can still give today; letters answer with some, too.</summary>
    public void SetSendChurrosCount(int current) { }
}
