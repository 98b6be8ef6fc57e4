using PB.Stage;

namespace Zorpa;

public partial class MainGameManager
{
    /// <summary>What is left of a won stage and brings a bonus.</summary>
    [Later("the bubbles")]
    public virtual List<PBBubbleBonus> GetClearBubbleMap() => [];
}
