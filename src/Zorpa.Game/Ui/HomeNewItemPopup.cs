namespace Zorpa;

/// <summary>An item that the player got for the first time.</summary>
[Bundleable("Home_P_NewItem")]
[Later("the item")]
public class HomeNewItemPopup : BaseUI;
