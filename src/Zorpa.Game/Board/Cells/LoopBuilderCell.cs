namespace Zorpa;

/// <summary>Makes the bubbles of its list over and over.</summary>
public class LoopBuilderCell : Cell
{
    public override bool IsBuilder() => true;

    public override bool IsAttachable() => false;
}
