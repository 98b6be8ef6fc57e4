namespace Zorpa;

/// <summary>The kind of a bubble. Stage maps hold these numbers.</summary>
public enum BubbleType
{
    Normal = -1,
    MiniBomb,
    LineBomb,
    BigBomb,
    MegaBomb,
    Box,
    RainbowBomb,
    Plus,
    Jelly,
    ElectronicTower,
    Chain,
    Music,
    MusicNote,
    Ice,
    MediumBomb,
    Milk,
    CrossBomb,
    PackMan,
    SuperBomb,
    Reserved_15,
    Lock,
    LockChain,
    Candybox,
    Reserved_16,
    Reserved_17,
    SnakePopTrigger,
    Reserved_1,
    Reserved_2,
    Reserved_3,
    Reserved_4,
    Reserved_5,
    Spider_Test,

    /// <summary>How many special kinds there are.</summary>
    SPECIAL_BUBBLE_TYPE_NUM,
}
