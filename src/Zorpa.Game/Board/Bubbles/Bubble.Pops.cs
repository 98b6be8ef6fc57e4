namespace Zorpa;

// How a bubble pops: the executor of pops calls one of these by the kind of the pop.
public partial class Bubble
{
    /// <summary>Seconds between a pop and what flies from it.</summary>
    public static float POP_DELAY => Game.POP_DELAY;

    public void NormalPop(float delayTime)
    {
        DoPop(delayTime);
        DelayedAction(PlayPop, delayTime);
    }

    public void PopWithoutAnim(float delayTime) => DoPop(delayTime);

    /// <summary>A bomb took it: it burns.</summary>
    public virtual void SpecialPop(float delayTime, BubblePopInfo info)
    {
        DoPop(delayTime);
        DelayedAction(PlayBurn, delayTime);
    }

    public virtual void DoPop(float delayTime)
    {
        RunComoponents(Material!.Pop, delayTime);
        if (Material.IsAccumulateOnPop) Game.Pops.AccumulateAchievementPopResult(Name);
        CheckLife(delayTime);
    }

    public virtual void DoSkillPreviewPop(float delayTime)
    {
        RunComoponents(Material!.Pop, delayTime);
        CheckLifeForSkillPreview(delayTime);
    }

    public virtual void DoSpecialMakePop(float delayTime, float effectWaitTime)
    {
        RunComoponents(Material!.Pop, delayTime + effectWaitTime);
        CheckLife(delayTime + effectWaitTime);
    }

    public virtual void DoSkillPreviewSpecialMakePop(float delayTime, float effectWaitTime) =>
        DoSkillPreviewPop(delayTime + effectWaitTime);

    /// <summary>Something popped beside it.</summary>
    public void DoAroundPopped(
        Bubble poppedBubble, float delayTime, PopType popType, List<Bubble> poppedBubbles, List<Bubble> aroundPoppedBubbles)
    {
        RunComoponents(Material!.AroundPopped, delayTime, poppedBubble, popType, poppedBubbles, aroundPoppedBubbles);
        CheckLifeForAroundPop(delayTime);
    }

    /// <summary>Without lives it goes, after a while in which its last animation can be seen.</summary>
    public virtual void CheckLife(float delayTime)
    {
        if (IsUnPickable || Life >= 1) return;
        // A pop beside it may have taken the life that its cell still counted on.
        if (ParentCell is { } cell && cell.Bubble == this) cell.PickBubble();
        if (Material!.IsAccumulateOnRemove) Game.Pops.AccumulateAchievementPopResult(Name);
        RemoveSelf(PopManager.COLLECT_WAIT_TIME + delayTime);
    }

    /// <summary>A pop beside it took its last life: it pops in its own right, and reaches nobody.</summary>
    private void CheckLifeForAroundPop(float delayTime)
    {
        if (!IsUnPickable && Life <= 0) QueuePop(Game.Grid.PickBubbleAt(Pos3), delayTime, PopType.NoAroundPop);
    }

    private void CheckLifeForSkillPreview(float delayTime)
    {
        if (!IsUnPickable && Life < 1) RemoveSelf(delayTime);
    }

    /// <summary>Asks for a pop of this one bubble, which was taken off its cell for it.</summary>
    internal static void QueuePop(Bubble? picked, float delayTime, PopType type) =>
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(delayTime, [picked], type));
}
