/*
 * Ends the last phase of a skill at once, and swallows what is reported about missions, so nothing
 * in a preview counts towards a goal.
 */
namespace Zorpa;

/// <summary>A preview has no goals.</summary>
public class SkillStageClearManager : StageClearManager
{
    public override void OnEndSkill() => EndSkillCycle();

    public override void UpdateMission(string name, MissionTrailColor color, SceneObject startPoint, float delay) { }

    public override void UpdateMissionWithoutTrail(string name, float delay, bool decrease) { }

    public override void Notify(string key, int quantity) { }

    public override void NotifyUI(string key) { }
}
