namespace Zorpa;

/// <summary>In the coin game, pops bring coins.</summary>
[Later("the coins")]
public class TutorialCoinGamePopManager : PopManager;
