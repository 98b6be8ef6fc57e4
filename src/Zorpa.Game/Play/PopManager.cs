using PB.Stage;

namespace Zorpa;

[Later("pops")]
public class PopManager : Component
{
    /// <summary>What the stage has popped so far, by kind of bubble.</summary>
    public IReadOnlyList<PBBubbleBonus> GetAccumulatedGameResult() => [];
}
