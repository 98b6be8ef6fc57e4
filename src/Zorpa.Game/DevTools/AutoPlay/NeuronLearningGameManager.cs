namespace Zorpa;

/// <summary>Plays test stages to learn from them.</summary>
[Later("the learning agent, and what follows a game")]
public class NeuronLearningGameManager : MainGameManager
{
    private readonly CasualPlayer _player = new();

    /// <summary>The shot that it would make now.</summary>
    public Cell.PopInfo GetBestInfoByAgent() => _player.Choose();
}
