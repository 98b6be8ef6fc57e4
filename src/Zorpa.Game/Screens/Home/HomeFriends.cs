namespace Zorpa;

/// <summary>Friends, and the churros that go between them.</summary>
[Bundleable("Home_P_Friends")]
[Later("the list")]
public class HomeFriends : BaseUI;
