/*
 * Runs the stage of a preview as nested coroutines. OnStarted registers actors and cycles and
 * starts the game cycle once the map data is there, and DoGameCycle then repeats turns while play
 * goes on. A cast runs in a coroutine of its own: StartSkillCycle chooses its actors, and
 * DoSkillCycle sets the cycle type to SKILL until it is over.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The phases of a preview. Turns follow one another without a goal and an end, and nothing flows into holes.</summary>
public class SkillPreviewGameManager : MainGameManager
{
    public override void RegistActors()
    {
        AddActor(Game.Grid);
        AddActor(Game.Stage);
        AddActor(Game.UI);
        AddActor(Game.Pops);
        AddActor(Game.Shooter);
        AddActor(Game.Character);
    }

    public override IEnumerator DoGameCycle()
    {
        yield return Do(ReadyToGameStart);
        yield return Do(GameStart);
        while (IsUnderPlay())
        {
            yield return DoTurnCycle();
            yield return DoContinueCycle();
        }
    }

    public override IEnumerator DoPopArrange()
    {
        // Each round may leave the grid changing, so both steps repeat until it rests. If nothing
        // changes to begin with, neither runs.
        while (Game.Grid.IsUnderChanging())
        {
            yield return Do(Pop);
            yield return Do(PostPop);
        }
    }

    public override void StartSkillCycle(ISkillCaster caster)
    {
        // Actors of the cast before would otherwise take part in this one, too.
        SkillActors.Clear();
        RegistSkillActor(Game.Grid);
        RegistSkillActor(Game.Pops);
        RegistSkillActor(Game.Shooter);
        RegistSkillActor(caster.GetCasterType() == SkillCasterType.ITEM ? Game.IngameItem : Game.Character);
        Util.Run(DoSkillCycle());
    }

    public override IEnumerator DoSkillCycle()
    {
        ChangeCycleType(CYCLE_TYPE.SKILL);
        try
        {
            yield return DoSkill(ReadyForSkill);
            yield return DoSkill(UseSkill);
            while (Game.Grid.IsUnderChanging())
            {
                yield return DoSkill(PopSkill);
                yield return DoSkill(PostPopSkill);
            }
            yield return DoSkill(EndSkill);
        }
        finally
        {
            // Also runs when a step throws here or the routine is disposed early, so that the type
            // doesn't stay at SKILL.
            ResetCycleType();
        }
    }

    /// <summary>The music of the scene below goes on.</summary>
    protected override void OnCreated() { }

    protected override void OnStarted()
    {
        // Actors and cycles have to be in place before the callback starts the cycle.
        RegistActors();
        RegistCycles();
        Util.Run(Game.Stage.GetMapData(), () => StartCycle());
    }
}
