using System.Collections;

namespace Zorpa;

// A character or an item acts. The phase in which that happens waits, and so does whoever listens to the game.
public partial class MainGameManager
{
    private readonly List<object> _skillArrangeWaitingObjects = [];
    private bool _repeatSkill;
    private ISkillCaster? _caster;

    /// <summary>Who acts, or did last.</summary>
    public ISkillCaster? GetCurrentCaster() => _caster;

    public override void StartSkillCycle(ISkillCaster caster)
    {
        _caster = caster;
        SkillActors.Clear();
        RegistSkillActor(Game.Grid);
        RegistSkillActor(Game.Pops);
        RegistSkillActor(Game.StageClear);
        RegistSkillActor(Game.Shooter);
        RegistSkillActor(caster.GetCasterType() == SkillCasterType.ITEM ? Game.IngameItem : Game.Character);
        Util.Run(DoSkillCycle());
    }

    public void RegistSkillActor(IActor actor) => SkillActors.Add(actor);

    /// <summary>The running skill acts once more.</summary>
    public void SetSkillRepeat() => _repeatSkill = true;

    public bool IsSkillRepeat() => _repeatSkill;

    public void ResetSkillRepeat() => _repeatSkill = false;

    /// <summary>A skill's bubbles flow only after these are done.</summary>
    public void RegisterWaitingSkillArrange(object thing)
    {
        if (!_skillArrangeWaitingObjects.Contains(thing)) _skillArrangeWaitingObjects.Add(thing);
    }

    public void ReleaseSkillArrange(object thing) => _skillArrangeWaitingObjects.Remove(thing);

    public bool IsSkillArrangeWaiting() => _skillArrangeWaitingObjects.Count > 0;

    public virtual IEnumerator DoSkillCycle()
    {
        GamePause();
        ChangeCycleType(CYCLE_TYPE.SKILL);
        try
        {
            do yield return ActOnce();
            while (IsSkillRepeat());
        }
        finally
        {
            // Also after an error: the phase in which the skill began waits for this, and the player couldn't even pause.
            ResetCycleType();
        }
        while (InGameTopBg.IsApplicationPaused) yield return null;
        GameResume();
    }

    public IEnumerator ReadyForSkill() => TellSkill(actor => actor.OnReadyForSkill());

    public IEnumerator UseSkill() => TellSkill(actor => actor.OnUseSkill());

    public IEnumerator PopSkill() => TellSkill(actor => actor.OnPopSkill());

    public IEnumerator PostPopSkill() => TellSkill(actor => actor.OnPostPopSkill());

    public IEnumerator ArrangeBubbleAfterSkill() => TellSkill(actor => actor.OnArrangeAfterSkill());

    public IEnumerator EndSkill() => TellSkill(actor => actor.OnEndSkill());

    /// <summary>One that fails has done its share: whatever was locked or hidden for the skill comes back in its last phase.</summary>
    private IEnumerator TellSkill(Action<IActor> call) => Tell(SkillActors, actor =>
    {
        try
        {
            call(actor);
        }
        catch (Exception error)
        {
            Host.Log.Error(actor as Component, error);
            EndSkillCycle(actor);
        }
    });

    private IEnumerator ActOnce()
    {
        ResetSkillRepeat();
        yield return DoSkill(ReadyForSkill);
        yield return DoSkill(UseSkill);
        while (Game.Grid.IsUnderChanging())
        {
            yield return DoSkill(PopSkill);
            yield return DoSkill(PostPopSkill);
            while (IsSkillArrangeWaiting()) yield return null;
            yield return DoSkill(ArrangeBubbleAfterSkill);
        }
        yield return DoSkill(EndSkill);
    }
}
