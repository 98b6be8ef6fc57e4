namespace Zorpa;

/// <summary>Writes the bubble's own number on it, wherever it has a text: "+3".</summary>
public sealed class ValueSyncComponent : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        foreach (var text in bubble.Object.FindAll<Text>(withInactive: true)) text.Value = $"+{bubble.Value}";
    }
}
