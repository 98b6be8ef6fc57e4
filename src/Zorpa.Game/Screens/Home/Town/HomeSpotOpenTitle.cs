namespace Zorpa;

/// <summary>Says what to do with a free place.</summary>
[Bundleable("Home_TitleBalloon")]
public sealed class HomeSpotOpenTitle : BaseUI;
