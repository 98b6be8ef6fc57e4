namespace Zorpa;

/// <summary>Lies on a cell and loses a life with each pop there. With the last one it counts towards the goal "Leaf".</summary>
public class Leaf : BaseOnCellObject
{
    private const string Goal = "Leaf";
    private const float TimeToFall = 1;

    public override void SetValue(int value)
    {
        Life = value;
        ReOpenInGame();
    }

    public override void ReOpenInGame() => PlayAnimation(Bubble.BubbleAnimation.Default(Life));

    public override void OnPop()
    {
        if (Life < 1) return;
        Game.Pops.AccumulateAchievementPopResult(Name);
        Life--;
        SoundManager.PlaySfx("bubble_leaf");
        PlayAnimation(Bubble.BubbleAnimation.Pop(Life));
        if (Life < 1) Leave();
    }

    public override void OnHammerUsed() => OnPop();

    public override void OnBigHammerUsed()
    {
        Life = 1;
        OnPop();
    }

    public override bool IsSkillTargetType() => true;

    private void Leave()
    {
        foreach (var cell in ParentCells) cell.PopCellObject(this);
        Game.StageClear.UpdateMission(Goal, MissionTrailColor.Green, Object, 0);
        // The skill preview may have put it back by then.
        Util.DelayedAction(() =>
        {
            if (Life < 1) Deactive();
        }, TimeToFall);
    }
}
