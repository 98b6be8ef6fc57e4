namespace Zorpa;

/// <summary>The steps of events that a stage has moved.</summary>
[Bundleable("Ingame_ClearAchievement")]
[Later("the steps")]
public class AchievementClearPopup : BaseUI;
