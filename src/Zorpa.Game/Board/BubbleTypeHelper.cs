namespace Zorpa;

public static partial class BubbleTypeHelper
{
    /// <summary>Bombs and rainbows.</summary>
    public static bool IsSpecialBomb(this BubbleType type) =>
        type is BubbleType.MiniBomb or BubbleType.LineBomb or BubbleType.BigBomb or BubbleType.MegaBomb
            or BubbleType.RainbowBomb or BubbleType.MediumBomb or BubbleType.CrossBomb or BubbleType.SuperBomb;
}
