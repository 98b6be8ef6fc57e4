namespace Zorpa;

/// <summary>Rings when there is news.</summary>
[Bundleable("Home_BtnNotice")]
public sealed class HomeNoticeButton : BaseUI;
