namespace Zorpa;

/// <summary>What a stage asks for, before it begins.</summary>
[Bundleable("Home_P_Entry")]
[Later("goals, items and the start")]
public class HomeEntryPopup : BaseUI;
