namespace Zorpa;

// What its kind is like.
public partial class Bubble
{
    /// <summary>On which ring the neighbours of its cell lie.</summary>
    public int Radius => Material?.radius ?? 1;

    public bool IsShootable => Material!.IsShootable;

    public bool IsFixed => Material!.IsFixed;

    public bool IsUseBaseBubbleType => Material!.IsUseBaseBubbleType;

    public bool IsMatchable => Material!.IsMatchable;

    public bool IsUnAffectable => Material!.IsUnAffectable;

    public bool IsUnPickable => Material!.IsUnPickable;

    public bool IsSkillTargetType => Material!.IsSkillTargetTypes;

    public bool IsBaseBubbleType => Material!.IsBaseBubbleType;

    public bool IsPreserveBubble => Material!.IsPreserveBubble;

    public bool IsColorAbleSpecialType => Material!.IsColorAbleSpecialType;

    public bool IsSpecialBomb() => BubbleType.IsSpecialBomb();

    public bool IsSpecialBombExceptRainbow() => IsSpecialBomb() && BubbleType != BubbleType.RainbowBomb;

    /// <summary>What it takes with it when it pops; null when it goes alone.</summary>
    public BasePopComponent? GetPopComponent()
    {
        foreach (var info in Material!.Pop)
        {
            if (info.Component is BasePopComponent component) return component;
        }
        return null;
    }
}
