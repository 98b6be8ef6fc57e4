using System.Reflection;

namespace Zorpa;

public static partial class BubbleTypeHelper
{
    // Kinds that came after the numbers of the stage maps had been given away. Their templates and materials have the
    // name of the number.
    public const BubbleType Cube = BubbleType.Reserved_15;
    public const BubbleType Candle = BubbleType.Reserved_16;
    public const BubbleType Ink = BubbleType.Reserved_17;
    public const BubbleType Flower = BubbleType.Reserved_1;
    public const BubbleType Dust = BubbleType.Reserved_2;

    /// <summary>The friends, as characters are named.</summary>
    internal static readonly string[] NormalBubbleIds = ["wenri", "pesko", "durva", "fenlo", "brumi", "istel", "ozzi", "gavri"];

    /// <summary>Bombs and rainbows.</summary>
    public static bool IsSpecialBomb(this BubbleType type) =>
        type is BubbleType.MiniBomb or BubbleType.LineBomb or BubbleType.BigBomb or BubbleType.MegaBomb
            or BubbleType.RainbowBomb or BubbleType.MediumBomb or BubbleType.CrossBomb or BubbleType.SuperBomb;

    /// <summary>A bomb can grow, unless it is as large as bombs get.</summary>
    public static bool IsUpgradable(this BubbleType type) => type is not (BubbleType.MegaBomb or BubbleType.RainbowBomb);

    /// <summary>It melts into the bomb that its match makes.</summary>
    public static bool IsMoveableBubbleToMakeSpecialBomb(this BubbleType type) => type == BubbleType.Normal;

    /// <summary>Whether the value is marked as something that lies in layers.</summary>
    public static bool IsLayerable(this Enum value) =>
        value.GetType().GetField(value.ToString())?.GetCustomAttribute<LayerableSpecialTypeAttribute>() is { Flag: true };

    /// <summary>Whether it is the name of a friend, in small letters.</summary>
    public static bool IsNormalBubbleId(string bubbleId) => NormalBubbleIds.Contains(bubbleId);

    public static int ToIndex(this MapEditor_BubbleColor color) => (int)color - 1;

    public static int ToInt(this BubbleType type) => (int)type;

    /// <summary>The colour that this one is in the present stage.</summary>
    public static BubbleID? ToBubbleHash(this MapEditor_BubbleColor color) =>
        color is >= MapEditor_BubbleColor.BUBBLE_A and <= MapEditor_BubbleColor.BUBBLE_H ? Game.BubbleFactory.IndexToBubbleHash(color.ToIndex()) : null;
}
