namespace Zorpa;

/// <summary>An offer for a limited time.</summary>
[Bundleable("Home_P_SalesEvent")]
[Later("its products")]
public class HomeSalesPopup : BaseUI;
