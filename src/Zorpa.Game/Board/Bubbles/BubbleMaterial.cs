namespace Zorpa;

/// <summary>
/// How bubbles of one kind behave: what they are like, and what happens at each moment of their life. All bubbles of the
/// kind share it.
/// </summary>
public sealed partial class BubbleMaterial
{
    /// <summary>On which ring the neighbours of its cell lie.</summary>
    [Authored] public short radius = 1;

    [Authored] public bool IsShootable;

    /// <summary>It doesn't move with the flow.</summary>
    [Authored] public bool IsFixed;

    [Authored] public bool IsUnPickable;
    [Authored] public bool IsUnAffectable;

    /// <summary>It is matched through the bubble below it.</summary>
    [Authored] public bool IsUseBaseBubbleType;

    /// <summary>Its pop is felt by its cell.</summary>
    [Authored] public bool IsAffectCellPop;

    [Authored] public bool IsMatchable;
    [Authored] public bool IsComboNotCount;

    /// <summary>It gives its cell its colour.</summary>
    [Authored] public bool IsBaseBubbleType;

    [Authored] public bool IsColorAbleSpecialType;
    [Authored] public bool IsSkillTargetTypes;
    [Authored] public bool IsAccumulateOnPop;
    [Authored] public bool IsAccumulateOnRemove;

    /// <summary>Nothing may grow over it during play.</summary>
    [Authored] public bool IsRunTimeOverlayDisable;

    /// <summary>It leaves the bubble below it where it is.</summary>
    [Authored] public bool IsPreserveBubble;

    [Authored] public BubbleType SpecialbubbleType = BubbleType.Normal;
}
