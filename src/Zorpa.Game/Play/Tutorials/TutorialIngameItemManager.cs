namespace Zorpa;

/// <summary>A player who is learning has no items yet.</summary>
[Later("items")]
public class TutorialIngameItemManager : IngameItemManager;
