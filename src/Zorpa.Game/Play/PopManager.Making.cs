using System.Numerics;

namespace Zorpa;

/// <summary>Bombs from large matches, and rainbows from popped bombs.</summary>
public partial class PopManager
{
    /// <summary>Where rainbows start, and where the trails of bombs fly: the rainbow gauge.</summary>
    public Vector3 RainbowStartPos { get; set; }

    /// <summary>Popped bombs fill it; 120 make a rainbow.</summary>
    public int RainbowCount { get; set; }

    public void SetRainbowStartPos() =>
        RainbowStartPos = Host.Scenes.FindNamed("rainbow")?.Transform.Position ?? Vector3.Zero;

    /// <summary>Whether the match becomes a bomb.</summary>
    [Later("bombs from four bubbles and more")]
    protected bool BuildSpecialBubbleInfoByPattern(BubblePopInfo info) => false;

    [Later("the patterns of those bombs")]
    protected void BuildPatterns() { }

    [Later("the rainbow count")]
    protected virtual void UpdateRainbowCount(IEnumerable<Bubble> bubbles) { }

    [Later("rainbows from a full count")]
    protected void BuildRainbowBubble() { }
}
