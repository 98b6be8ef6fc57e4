namespace Zorpa;

/// <summary>Without lives the bubble pops in its own right, as soon as its cell lets it go.</summary>
public class LifeCheckerForSelfPop : SelfPop
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life <= 0) base.DoAction(bubble, args);
    }
}
