/*
 * Takes a life at once and reports the sweets one by one, but does nothing for a bubble without
 * lives.
 */
namespace Zorpa;

/// <summary>Takes a life, and sweets fall out.</summary>
public sealed class DecreaseLifeAndCollectMission : BaseBubbleComponent
{
    private const string Goal = "Candy";

    [Authored] public int MissionCount;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (!bubble.Exists() || bubble.Life < 1) return;
        bubble.Life--;
        CollectCandy(bubble, MissionCount);
    }

    /// <summary>
    /// DecreaseLifeAndCollectMissionByAroundPop calls this too, after its delay.
    /// </summary>
    internal static void CollectCandy(Bubble bubble, int count)
    {
        for (var i = 0; i < count; i++) Game.StageClear.UpdateMission(Goal, bubble.TrailColor, bubble.Object, delay: 0);
    }
}
