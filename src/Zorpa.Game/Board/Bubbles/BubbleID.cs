namespace Zorpa;

/// <summary>
/// A colour, or the name of a special kind. The factory hands out one object for each text, so that equal colours are
/// the same object.
/// </summary>
public sealed class BubbleID(string bubbleIdStr)
{
    public string BubbleIdStr { get; } = bubbleIdStr;

    public bool IsNormalBubble { get; } = MasterData.ExistCharacterGroup(bubbleIdStr.ToLowerInvariant());
}
