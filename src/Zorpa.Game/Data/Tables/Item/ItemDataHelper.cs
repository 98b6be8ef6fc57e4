namespace Zorpa;

public static class ItemDataHelper
{
    /// <summary>Goods are counted in the wallet.</summary>
    public static bool IsDefaultGoodsType(ItemType type) =>
        type is ItemType.COIN or ItemType.RUBY or ItemType.CHURROS or ItemType.STAR or ItemType.HEART;
}
