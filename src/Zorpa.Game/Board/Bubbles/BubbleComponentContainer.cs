namespace Zorpa;

/// <summary>Knows the bubble components that are attached to its own object.</summary>
public sealed class BubbleComponentContainer : Component
{
    private IBubbleComponent[] _bubbleComponents = [];

    public IBubbleComponent[] GetBubbleComponents() => _bubbleComponents;

    protected override void OnCreated() => _bubbleComponents = [.. Object.Components.OfType<IBubbleComponent>()];
}
