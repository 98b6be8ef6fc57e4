namespace Zorpa;

/// <summary>What can be used while a stage is played.</summary>
public static class ItemIDs
{
    public const string INGAME_HAMMER = "item_in_hammer";
    public const string INGAME_CHANGE = "item_in_change";
    public const string INGAME_HAMMER_BIG = "item_in_hammer_big";
}
