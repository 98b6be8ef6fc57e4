namespace Zorpa;

public enum ChoiceType
{
    /// <summary>Of a cell: for the shot, or for the skill or item that asks for one.</summary>
    Cell,

    /// <summary>The two balls take each other's place.</summary>
    Swap,

    /// <summary>The visitor casts its skill.</summary>
    Skill,

    Item,

    /// <summary>The colour that an item asks for.</summary>
    Colour,

    /// <summary>The item has been used, or was put back.</summary>
    ItemDone,

    /// <summary>An item that came with a bought continue.</summary>
    Gift,

    /// <summary>To go on after the last ball, with so many more.</summary>
    Continue,
}
