using System.Globalization;

namespace Zorpa;

/// <summary>What was learned: which of its ways an agent should go on which boards, and where each pays.</summary>
public sealed class Policy
{
    /// <summary>What to add to the chance of each way, by the state of the board.</summary>
    public Dictionary<string, float[]> States { get; set; } = [];

    /// <summary>What to add to the worth of a place, by way and place.</summary>
    public Dictionary<string, Dictionary<string, float>> Places { get; set; } = [];

    public static string ToKeyString(IEnumerable<float> states) =>
        string.Join('/', states.Select(state => state.ToString("G7", CultureInfo.InvariantCulture)));

    public IReadOnlyList<float> GetWeight(IEnumerable<float> states) =>
        States.GetValueOrDefault(ToKeyString(states)) ?? new float[LearningAgent.Ways.Count];

    public float GetPos3Weight(string way, string place) => 1 + (Places.GetValueOrDefault(way)?.GetValueOrDefault(place) ?? 0);

    /// <param name="rate">How much of the reward counts.</param>
    public void AddLearningResult(string state, string? way, float reward, float rate, string? place)
    {
        if (!States.TryGetValue(state, out var weights)) States[state] = weights = new float[LearningAgent.Ways.Count];
        var index = LearningAgent.Ways.ToList().IndexOf(way ?? "");
        if (index < 0 || string.IsNullOrEmpty(place)) return;
        weights[index] += reward * rate;
        if (!Places.TryGetValue(way!, out var worths)) Places[way!] = worths = [];
        worths[place] = worths.GetValueOrDefault(place) + reward * rate;
    }
}
