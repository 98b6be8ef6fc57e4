namespace Zorpa;

/// <summary>Who came with the saucer.</summary>
[Bundleable("Home_GachaGet")]
[Later("the result")]
public class HomeGachaGet : BaseUI;
