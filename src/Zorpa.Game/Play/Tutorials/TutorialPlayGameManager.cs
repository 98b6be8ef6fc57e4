namespace Zorpa;

/// <summary>The first shots of a new player.</summary>
[Later("the game")]
public class TutorialPlayGameManager : MainGameManager;
