namespace Zorpa;

/// <summary>One pop: which bubbles, why, and from where.</summary>
public struct BubblePopInfo
{
    private List<BubblePopSubInfo>? _popList;

    public PopType PopType;

    /// <summary>The bomb that caused it, whose lightning starts here.</summary>
    public Pos3 RainbowPos3;

    /// <summary>The kind of the bomb that caused it; without one, Normal.</summary>
    public BubbleType AffectedType = BubbleType.Normal;

    public Bubble? BombBubble;

    /// <summary>Its bubbles melt into a bomb.</summary>
    public bool IsSpecialMaking;

    public BubblePopInfo() { }

    /// <summary>Setting it also tells where the pop begins and in which colour: those of the first bubble.</summary>
    public List<BubblePopSubInfo>? PopList
    {
        readonly get => _popList;
        set
        {
            if (value is null) return;
            _popList = value;
            if (value.Count == 0) return;
            var first = value[0].BubbleList.FirstOrDefault();
            FirstPopPos3 = first?.Pos3 ?? Pos3.Zero;
            BubbleHash = first?.ID;
        }
    }

    /// <summary>Where it began, and where a bomb made from it appears.</summary>
    public Pos3 FirstPopPos3 { get; set; }

    public BubbleID? BubbleHash { get; set; }

    public readonly List<Bubble> AllBubbles => [.. (_popList ?? []).SelectMany(part => part.BubbleList).OfType<Bubble>()];

    /// <summary>Some of its bubbles count. Others, such as milk, only go along.</summary>
    public readonly bool HasComboBubbles => AllBubbles.Exists(bubble => !bubble.Material!.IsComboNotCount);

    /// <summary>It is no combo: a single shot, the heart of a rainbow, or what goes by itself.</summary>
    public readonly bool IsComboPass =>
        PopType is PopType.Shoot or PopType.RainbowCenter || (PopType == PopType.NoAroundPop && !AffectedType.IsSpecialBomb());

    public static BubblePopInfo GetSinglePopInfo(
        float delayTime,
        List<Bubble?> popBubbleList,
        PopType popType,
        float delayInterval = 0,
        List<Pos3>? specialRegion = null,
        BubbleType affectedType = BubbleType.Normal,
        Bubble? bombBubble = null) => new()
        {
            PopList =
            [
                new BubblePopSubInfo
                {
                    BubbleList = popBubbleList,
                    DelayTime = delayTime,
                    DelayInterval = delayInterval,
                    SpecialRegionPos3List = specialRegion,
                },
            ],
            PopType = popType,
            AffectedType = affectedType,
            BombBubble = bombBubble,
        };
}
