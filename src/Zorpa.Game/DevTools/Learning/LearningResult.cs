using System.Text.Json.Serialization;

namespace Zorpa;

/// <summary>A turn: what the board was like, what the agent went for, and what came of it.</summary>
public sealed class LearningResult
{
    [JsonPropertyName("reward")]
    public float Reward { get; set; }

    [JsonPropertyName("state")]
    public List<float> State { get; set; } = [];

    /// <summary>Null for a turn that was cut short.</summary>
    [JsonPropertyName("action")]
    public string? Action { get; set; }

    /// <summary>Where it shot; null when nothing popped.</summary>
    [JsonPropertyName("pos3")]
    public string? Pos3 { get; set; }
}
