namespace Zorpa;

/// <summary>A hand that shows what to do in the town.</summary>
[Bundleable("Home_Hands")]
[Later("its motions")]
public class HomeHands : BaseUI;
