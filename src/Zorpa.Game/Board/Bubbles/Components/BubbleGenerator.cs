namespace Zorpa;

/// <summary>Tells which bubbles a kind is meant to bring forth, and how far around it. By itself it does nothing.</summary>
public sealed class BubbleGenerator : BaseBubbleComponent
{
    [Authored] public BubbleType BubbleType;
    [Authored] public int range;
}
