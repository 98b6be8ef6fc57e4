using Zorpa;

namespace PB.Event;

public sealed partial class PBGostopEventMaster : Message, IEventMaster
{
    /// <summary>The step to play next; none once the ladder is climbed.</summary>
    public PBGostopEvent? NextStep(PBUserAchievementEvent? record) =>
        GostopEvent.FirstOrDefault(step => !IsCleared(step, record));

    /// <summary>The step after another, whatever is cleared.</summary>
    public PBGostopEvent? StepAfter(PBGostopEvent step) => GostopEvent.Step(step.Seq + 1);

    /// <summary>The coins that the player may take on stopping now.</summary>
    public int Prize(PBUserAchievementEvent? record) =>
        GostopEvent.Where(step => IsCleared(step, record)).Sum(step => step.ItemCount);

    private static bool IsCleared(PBGostopEvent step, PBUserAchievementEvent? record) =>
        record?.UserAchievement.Step(step.Seq) is not null;
}
