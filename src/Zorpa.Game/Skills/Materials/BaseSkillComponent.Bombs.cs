namespace Zorpa;

// The names under which skills speak of bombs.
public abstract partial class BaseSkillComponent
{
    /// <summary>Bombs by how many bubbles it takes to make one.</summary>
    public enum BombTypes { Bomb4, Bomb5, Bomb6, Bomb7, RainbowBomb, All }

    public enum TargetTypes { Normal, SpecialBomb, All }

    public enum CollectTypes { CharacterBall }

    public static BubbleType ToBubbleType(BombTypes type) => type switch
    {
        BombTypes.Bomb5 => BubbleType.LineBomb,
        BombTypes.Bomb6 => BubbleType.BigBomb,
        BombTypes.Bomb7 => BubbleType.MegaBomb,
        BombTypes.RainbowBomb => BubbleType.RainbowBomb,
        _ => BubbleType.MiniBomb,
    };

    public static List<BubbleType> ToBubbleTypes(List<BombTypes> types) => types.ConvertAll(ToBubbleType);

    /// <summary>The next larger one. Whatever is no bomb yet becomes the smallest.</summary>
    public static BubbleType UpgradeBomb(BubbleType type) => type switch
    {
        BubbleType.MiniBomb => BubbleType.LineBomb,
        BubbleType.LineBomb => BubbleType.BigBomb,
        BubbleType.BigBomb => BubbleType.MegaBomb,
        BubbleType.MegaBomb => BubbleType.RainbowBomb,
        _ => BubbleType.MiniBomb,
    };

    /// <summary>The cells that hold one of these kinds.</summary>
    public static List<Cell> GetCellListFromTypeList(List<BubbleType> types) =>
        Game.Grid.GetCellList().FindAll(cell => cell.HasBubble() && types.Contains(cell.BubbleType));

    /// <summary>One of several things that chance may bring, or nothing.</summary>
    public sealed record RandomBubble(BubbleType BubbleType, int Probability, bool IsFail = false)
    {
        public RandomBubble(int probability) : this(BubbleType.Normal, probability, IsFail: true) { }
    }
}
