namespace Zorpa;

/// <summary>The saucer that brings a new visitor.</summary>
[Bundleable("Home_GachaAction")]
[Later("the scene")]
public class HomeGachaAction : BaseUI;
