namespace Zorpa;

/// <summary>A card that fills with stamps.</summary>
[Bundleable("Home_P_StampEvent")]
[Later("the stamps")]
public class HomeStampEvent : BaseViewController;
