using PB.Stage;

namespace Zorpa;

// What popped: in this turn, and in the whole stage.
public partial class PopManager
{
    private readonly Dictionary<BubbleID, int> _popResults = [];
    private readonly Dictionary<BubbleType, int> _popTypeResults = [];
    private readonly Dictionary<BubbleType, int> _popTypeResultsOnThisCycle = [];

    /// <summary>In the order in which the names first came.</summary>
    private readonly OrderedDictionary<string, int> _accumulatedPopResults = [];

    /// <summary>Since the turn or the skill began.</summary>
    public bool IsPoppedOnThisCycle(BubbleType type) => _popTypeResultsOnThisCycle.ContainsKey(type);

    /// <summary>Special bombs of the whole stage.</summary>
    public int GetAccumulatedSpecialCount() => _popTypeResults.Where(result => result.Key.IsSpecialBomb()).Sum(result => result.Value);

    /// <summary>Counts what the stage reports at its end.</summary>
    public void AccumulateAchievementPopResult(string name) =>
        _accumulatedPopResults[name] = _accumulatedPopResults.GetValueOrDefault(name) + 1;

    /// <summary>What the stage has popped so far, by name.</summary>
    public List<PBBubbleBonus> GetAccumulatedGameResult() =>
        [.. _accumulatedPopResults.Select(result => new PBBubbleBonus { BubbleType = result.Key, Count = result.Value })];

    /// <summary>Counts bubbles towards the rainbow; a skill does it itself for those that it takes off the board.</summary>
    public virtual void AddScore(List<Bubble> bubbles) => UpdateRainbowCount(bubbles);

    protected virtual void AddResults(IReadOnlyCollection<Bubble> bubbles)
    {
        foreach (var bubble in bubbles)
        {
            if (bubble.ID is { } id) Count(_popResults, id);
            Count(_popTypeResults, bubble.BubbleType);
            Count(_popTypeResultsOnThisCycle, bubble.BubbleType);
        }
    }

    private static void Count<T>(Dictionary<T, int> results, T key) where T : notnull =>
        results[key] = results.GetValueOrDefault(key) + 1;

    private void ResetResults()
    {
        _popResults.Clear();
        _popTypeResultsOnThisCycle.Clear();
    }
}
