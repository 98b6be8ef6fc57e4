namespace Zorpa;

/// <summary>Writes the lives on the bubble: "+3".</summary>
public sealed class LifeSyncComponent : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Object.Find<Text>() is { } text) text.Value = $"+{bubble.Life}";
    }
}
