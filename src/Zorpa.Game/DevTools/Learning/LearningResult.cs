namespace Zorpa;

/// <summary>A turn: what the board was like, what the agent went for, and what came of it.</summary>
public sealed class LearningResult
{
    public float Reward { get; set; }
    public List<float> State { get; set; } = [];

    /// <summary>Null for a turn that was cut short.</summary>
    public string? Action { get; set; }

    /// <summary>Where it shot; null when nothing popped.</summary>
    public string? Pos3 { get; set; }
}
