namespace Zorpa;

/// <summary>The board of a stage in which a snake is fought.</summary>
[Later("the snake")]
public class SnakeStageManager : MainGameStageManager;
