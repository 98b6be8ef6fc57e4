using System.Numerics;

namespace Zorpa;

/// <summary>Gathers bubbles in one place, and makes another one of them.</summary>
public abstract class AssembleUpgradeSkillComponent : BaseUpgradeSkillComponent
{
    /// <summary>In which the new bubble goes to its cell.</summary>
    private const float LandingTime = 0.3f;

    private Vector3 _center;

    /// <summary>Seconds until the first one flies.</summary>
    [Authored] public float AssembleHoldTime { get; set; }

    /// <summary>Seconds until all fly.</summary>
    [Authored] public float AssembleSequenceTime { get; set; }

    /// <summary>Seconds until all are there.</summary>
    [Authored] public float AssembleMotionTime { get; set; }

    /// <summary>Seconds until the new bubble begins to come.</summary>
    [Authored] public float MakeDelay { get; set; }

    /// <summary>What has arrived counts for the goals.</summary>
    protected void PlayAssemble(List<Cell> cells, Vector3 center, Cell makeCell, BubbleType made)
    {
        _center = center;
        foreach (var (bubble, time) in AbsorbFlight.Start(cells, center, AssembleHoldTime, AssembleSequenceTime, AssembleMotionTime))
            bubble.DelayedAction(() => bubble.RemoveSelf(0), time);
        Game.Grid.ChangedCellList.AddRange(cells);
        Util.DelayedAction(() => PlayUpgrade([makeCell], _ => made), MakeDelay);
    }

    /// <summary>It comes out where the others have met.</summary>
    protected override void Appear(Cell cell, Bubble bubble)
    {
        base.Appear(cell, bubble);
        bubble.Transform.Position = _center;
        cell.BringBubble(LandingTime);
    }
}
