namespace Zorpa;

/// <summary>A hand that points at a place of the town.</summary>
[Bundleable("Home_UI_Hand")]
public sealed class HomeHandUI : BaseUI;
