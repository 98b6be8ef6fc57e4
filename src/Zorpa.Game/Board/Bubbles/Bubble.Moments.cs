using System.Numerics;

namespace Zorpa;

// The moments of a bubble's life. At most of them it does what its material has listed for that moment.
public partial class Bubble
{
    /// <summary>Does what is listed, one after another; each condition is tested when its turn comes.</summary>
    public void RunComoponents(List<BubbleMaterial.ComponentInfo> components, params object?[] args)
    {
        foreach (var info in components)
        {
            if (info.CheckCondition(this)) info.Component?.DoAction(this, args);
        }
    }

    public override void Active()
    {
        base.Active();
        DoActive();
    }

    /// <summary>Only shows it: the flow brings it in.</summary>
    public void ActiveWithoutComponent() => Object.IsActive = true;

    public virtual void DoActive()
    {
        Default();
        RunComoponents(Material!.Active);
    }

    public virtual void DoReady()
    {
        PickCount = 0;
        PlayAnimation(BubbleAnimation.Set(Life));
        RunComoponents(Material!.Ready);
    }

    public virtual void DoReadyToStart() { }

    public virtual void DoGameStart() => RunComoponents(Material!.GameStart);

    public void DoPostPop() => RunComoponents(Material!.PostPop);

    /// <summary>Before the cells of this turn move.</summary>
    public virtual void PreDoReadyToNext() { }

    public virtual void DoReadyToNext()
    {
        Turn++;
        RunComoponents(Material!.ReadyToNextTurn);
    }

    public virtual void DoEndTurn() => RunComoponents(Material!.EndTurn);

    /// <summary>It was shot, and lies in its cell now.</summary>
    public void DoArrive()
    {
        SetSort(SortingLayer.BUBBLE);
        Transform.LocalScale = Vector3.One;
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
        PlayAnimation(BubbleAnimation.Arrive(Life));
        RunComoponents(Material!.Arrive);
    }

    /// <summary>Another bubble comes to lie on it.</summary>
    public virtual void OnAttach(Bubble arrivedBubble, Cell cell) => RunComoponents(Material!.Attached, arrivedBubble, cell);

    /// <summary>A shot has landed beside it.</summary>
    public void DoNeighborAttached() => RunComoponents(Material!.NeighborAttached);

    /// <summary>The player touched it, but it doesn't take this shot.</summary>
    public void OnShootBlocked()
    {
        SoundManager.PlaySfx("bubble_error");
        RunComoponents(Material!.ShootBlocked);
    }

    public virtual void UseSkill(SkillUseType useType, float delayTime)
    {
        if (useType == SkillUseType.HAMMER) RunComoponents(Material!.HammerUsed, delayTime);
        else if (useType == SkillUseType.BIG_HAMMER) RunComoponents(Material!.BigHammerUsed, delayTime);
    }
}
