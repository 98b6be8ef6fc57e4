namespace Zorpa;

/// <summary>Asks friends for churros.</summary>
[Bundleable("Home_P_ChurrosRequest")]
[Later("the list")]
public class HomeChurrosRequest : BaseUI;
