namespace Zorpa;

/// <summary>The coin game ends by itself.</summary>
[Later("its end")]
public class TutorialCoinGameStageClearManager : StageClearManager;
