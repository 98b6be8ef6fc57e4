namespace Zorpa;

/// <summary>
/// Measures the board, chooses one of five ways to judge a shot, and takes the shot that is best by it. What came of that it keeps,
/// to choose better in later games.
/// </summary>
/// <param name="folder">Where it keeps what it learns about a stage.</param>
public partial class LearningAgent(Folder folder) : Agent
{
    /// <summary>So much of a reward goes to the turn before, and so on.</summary>
    private const float Fading = 0.9f;

    private const int LongestMemory = 9;

    private readonly LearningFiles _files = new(folder);
    private readonly List<Neuron> _inputs = [];
    private readonly List<Neuron> _outputs = [];
    private readonly PlayResult _playResult = new();

    private float _prevMissionProgress;
    private float _bonusReward;
    private string? _finalPos;
    private string _way = "";

    /// <summary>The ways, by the names under which they are learned.</summary>
    public static IReadOnlyList<string> Ways { get; } =
    [
        nameof(PopCountPointBy), nameof(MissionPointBy), nameof(SpecialBombBuildPointBy), nameof(ObstaclePointBy),
        nameof(PositionPointBy),
    ];

    protected Policy CurrentPolicy { get; private set; } = new();

    public virtual void Init()
    {
        BuildNeurons();
        LoadPolicy();
        CountBonusCells();
        if (AutoStatistic.RepeatCount % 10 == 0) _files.Learn(CurrentPolicy);
    }

    public void Ready()
    {
        foreach (var neuron in _inputs.Concat(_outputs)) neuron.Release();
        _prevMissionProgress = Game.StageClear.GetMissionProgress();
    }

    public void Run()
    {
        _inputs.ForEach(neuron => neuron.Activate());
        var state = _inputs.ConvertAll(neuron => neuron.GetCurrentState());
        _playResult.Results.Add(new LearningResult { State = state });
        _way = Draw([.. _outputs.Zip(CurrentPolicy.GetWeight(state), (neuron, learned) => neuron.GetCurrentState() + learned)]);
    }

    public Cell.PopInfo FindTargetCell()
    {
        var best = Game.Grid.GetPopinfoListByCurrentBubbles().MaxBy(WorthOf) ?? Cell.PopInfo.Default;
        (_bonusReward, _finalPos) = (BonusOf(best), best.Cell?.Pos3.ToKey());
        return best;
    }

    /// <summary>What the turn has brought counts for the turns before it, too.</summary>
    public void EndTurn()
    {
        if (_playResult.Results is not [.., var turn] results) return;
        (turn.Action, turn.Pos3) = (_way, _finalPos);
        // What is still wanted has become less.
        var reward = _prevMissionProgress - Game.StageClear.GetMissionProgress() - 1f / StageManager.BalanceInfo!.StageBalance.BallCount + _bonusReward;
        _bonusReward = 0;
        foreach (var earlier in Enumerable.Reverse(results).Take(LongestMemory))
        {
            earlier.Reward += reward;
            reward *= Fading;
        }
    }

    public void EndGame() => _files.Save(_playResult);

    protected void BuildNeurons()
    {
        var grid = Game.Grid;
        Func<float>[] measures =
        [
            Game.StageClear.GetMissionProgress, grid.GetObstacleBubbleRate, grid.GetBlockedBuilderRate, grid.GetOpenCellRate,
            grid.GetMissionCellRate, grid.GetMissionCellUnderObstaclesRate,
        ];
        _inputs.AddRange(measures.Select(measure => new Neuron(measure)));
        _outputs.AddRange(Ways.Select(_ => new Neuron()));
        foreach (var (from, to, weight) in ((int, int, float)[])
            [(0, 1, 1), (1, 3, 1), (5, 3, 1), (5, 2, 0.25f), (1, 2, 0.25f), (2, 2, 0.25f), (3, 2, 0.25f), (4, 2, 0.25f), (2, 4, 0.5f), (3, 4, 0.5f), (4, 0, 1)])
            _inputs[from].Connect(_outputs[to], weight);
    }

    protected void LoadPolicy() => CurrentPolicy = _files.LoadPolicy();

    /// <summary>One of the ways, each as likely as it is heavy.</summary>
    private static string Draw(IReadOnlyList<float> weights)
    {
        var lot = RandomHelper.Random(0f, weights.Sum());
        for (var i = 0; i < weights.Count; i++)
            if ((lot -= weights[i]) < 0) return Ways[i];
        return Ways[0];
    }
}
