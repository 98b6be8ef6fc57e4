namespace Zorpa;

/// <summary>Makes the bubbles of its list once, then bubbles of any colour.</summary>
public class BaseBuilderCell : Cell
{
    public override bool IsBuilder() => true;

    public override bool IsAttachable() => false;

    public override bool IsSpecialPatternMakeBuilder() => true;
}
