namespace Zorpa;

/// <summary>Plays test stages with what was learned, and counts how they end.</summary>
[Later("the counting")]
public class NeuronPlayingGameManager : NeuronLearningGameManager;
