namespace Zorpa;

/// <summary>The board of a stage in which somebody walks a way and eats what lies on it.</summary>
[Later("the eater")]
public class PackManStageManager : MainGameStageManager;
