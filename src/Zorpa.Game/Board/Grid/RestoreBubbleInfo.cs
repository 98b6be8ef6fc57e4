namespace Zorpa;

/// <summary>A bubble as it was at some moment.</summary>
public sealed class RestoreBubbleInfo(BubbleType type, short life, BubbleID? id, short value = 1) : IEquatable<RestoreBubbleInfo>, IEquatable<Bubble>
{
    public BubbleType BubbleType { get; } = type;

    public short Life { get; } = life;

    public BubbleID? BubbleId { get; } = id;

    /// <summary>For one that is made anew: it keeps its shape or direction.</summary>
    public short Value { get; } = value;

    public static bool operator ==(RestoreBubbleInfo? a, RestoreBubbleInfo? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(RestoreBubbleInfo? a, RestoreBubbleInfo? b) => !(a == b);

    public bool Equals(RestoreBubbleInfo? other) => other is not null && Equals(other.BubbleType, other.Life, other.BubbleId);

    /// <summary>Whether that bubble is still like this.</summary>
    public bool Equals(Bubble? bubble) => bubble.Exists() && Equals(bubble.BubbleType, bubble.Life, bubble.ID);

    public override bool Equals(object? other) => other is Bubble bubble ? Equals(bubble) : Equals(other as RestoreBubbleInfo);

    public override int GetHashCode() => HashCode.Combine(BubbleType, Life, BubbleId?.BubbleIdStr);

    private bool Equals(BubbleType type, short life, BubbleID? id) =>
        type == BubbleType && life == Life && id?.BubbleIdStr == BubbleId?.BubbleIdStr;
}
