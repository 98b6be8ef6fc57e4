using System.Text.Json.Serialization;

namespace Zorpa;

/// <summary>A whole game, turn by turn.</summary>
public sealed class PlayResult
{
    public float TotalReward { get; set; }

    [JsonRequired]
    public List<LearningResult> Results { get; set; } = [];
}
