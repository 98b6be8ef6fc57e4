namespace Zorpa;

/// <summary>The menu below the town.</summary>
[Bundleable("home_btnmenu")]
[Later("its buttons")]
public class HomeBtnMenu : BaseUI;
