namespace Zorpa;

/// <summary>The coin game of a new player's first minutes.</summary>
[Later("the game")]
public class TutorialCoinGameManager : MainGameManager;
