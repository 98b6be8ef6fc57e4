using System.Numerics;
using PB.Stage;

namespace Zorpa;

/// <summary>Carries out every pop of the board, in the order in which they were asked for.</summary>
public partial class PopManager : BaseActor
{
    /// <summary>Seconds that a popped bubble stays, so that its last animation can be seen.</summary>
    public const float COLLECT_WAIT_TIME = 2;

    public const float CELL_BOMB_COLLECT_WAIT_TIME = 0.5f;

    private readonly Dictionary<string, int> _accumulatedPopResults = [];

    public static float TRAIL_WAIT_TIME => Game.POP_DELAY;

    public static float DEFAULT_MOVE_DELAY_TIME => Game.POP_DELAY;

    /// <summary>Where rainbows start, and where the trails of bombs fly: the rainbow gauge.</summary>
    public Vector3 RainbowStartPos { get; set; }

    public int ComboCount { get; set; }

    public virtual void PushPopInfo(BubblePopInfo info) { }

    public bool IsCheckedNeighborBubble(Bubble bubble) => false;

    public bool IsPoppedOnThisCycle(BubbleType type) => false;

    /// <summary>Counts what the stage reports at its end.</summary>
    public void AccumulateAchievementPopResult(string name) =>
        _accumulatedPopResults[name] = _accumulatedPopResults.GetValueOrDefault(name) + 1;

    /// <summary>What the stage has popped so far, by name.</summary>
    public List<PBBubbleBonus> GetAccumulatedGameResult() =>
        [.. _accumulatedPopResults.Select(result => new PBBubbleBonus { BubbleType = result.Key, Count = result.Value })];
}
