using System.Reflection;

namespace Zorpa.Tests;

/// <summary>Notes each phase that it hears of, does what a test wants to happen there, and reports its end at once.</summary>
public class NotedActor : DispatchProxy
{
    private static readonly string[] Skill = ["ReadyForSkill", "UseSkill", "PopSkill", "PostPopSkill", "ArrangeAfterSkill", "EndSkill"];
    private static readonly string[] Clear = ["ReadyForClear", "ClearCharacterSkill", "ClearSpecialBubbles", "ClearShootingBubbles", "EndClear"];

    private Action<string> _note = null!;

    /// <param name="note">Gets the phase's name, such as "WaitForFire".</param>
    public static IActor Make(Action<string> note)
    {
        var actor = Create<IActor, NotedActor>();
        ((NotedActor)(object)actor)._note = note;
        return actor;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var phase = targetMethod!.Name[2..];
        _note(phase);
        var self = (IActor)(object)this;
        if (Skill.Contains(phase)) Game.Cycle.EndSkillCycle(self);
        else if (Clear.Contains(phase)) Game.Cycle.EndClearCycle(self);
        else Game.Cycle.EndCycle(self);
        return null;
    }
}
