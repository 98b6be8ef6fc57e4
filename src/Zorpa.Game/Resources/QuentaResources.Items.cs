namespace Zorpa;

/// <summary>Pictures of whatever a player can own.</summary>
public static partial class QuentaResources
{
    public static Sprite? Thumbnail(string itemId, int count) => Thumbnail(MasterData.GetItem(itemId), count);

    /// <summary>Goods look like more the more there are; a time item has a picture for each span.</summary>
    public static Sprite? Thumbnail(ItemData? item, int count)
    {
        if (item is null) return GetDefaultThumbnail();
        if (ItemDataHelper.IsDefaultGoodsType(item.Type)) return GoodsThumbnail(item.Type, count);
        var name = item.Type == ItemType.TIMEITEM ? $"{item.ResourcesId}_{count}" : item.ResourcesId;
        return GetAsset<Sprite>(GetBundlePath(item), name) ?? GetDefaultThumbnail();
    }

    public static Sprite? GoodsThumbnail(ItemType type, int count) =>
        GetGoodsIconName(type, count) is { } name ? GetAsset<Sprite>(DefaultThumbnails, name) : null;

    /// <summary>What a price is paid in. Real money has no picture.</summary>
    public static Sprite? GoodsThumbnail(SellType type) => type switch
    {
        SellType.coin => GoodsThumbnail(ItemType.COIN, 1),
        SellType.ruby => GoodsThumbnail(ItemType.RUBY, 1),
        SellType.star => GoodsThumbnail(ItemType.STAR, 1),
        SellType.cash => null,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Nothing is sold for this."),
    };

    /// <summary>Null for what is not counted in the wallet.</summary>
    public static string? GetGoodsIconName(ItemType type, int count) => type switch
    {
        ItemType.COIN => $"icon_coin{LevelOf(count, 1199, 3599, 6999, 16999)}",
        ItemType.RUBY => $"icon_ruby{LevelOf(count, 5, 11, 29, 59, 79, 174)}",
        ItemType.CHURROS => count <= 4 ? "icon_churros1" : "icon_churros5",
        ItemType.STAR => "icon_star",
        ItemType.HEART => $"icon_heart_level_{(count is >= 1 and <= 4 ? count : 5)}",
        _ => null,
    };

    /// <summary>Decorations lie together by zone, characters by group.</summary>
    public static string GetBundlePath(ItemData item)
    {
        var part = item.Type switch
        {
            ItemType.DECO => ZoneOf(item.Id)?.Id,
            ItemType.CHARACTER => MasterData.GetCharacter(item.Id)?.GroupId,
            _ => null,
        };
        return part is null ? $"Thumbnails/{item.Type}" : $"Thumbnails/{item.Type}/{part}";
    }

    private static ZoneData? ZoneOf(string decoId) =>
        MasterData.GetDeco(decoId) is { } deco && MasterData.GetSpot(deco.Spot_Id) is { } spot ? MasterData.GetZone(spot.Zone_Id) : null;

    /// <summary>1 up to the first limit, and one more beyond each.</summary>
    private static int LevelOf(int count, params ReadOnlySpan<int> limits)
    {
        var level = 1;
        foreach (var limit in limits)
            if (count > limit) level++;
        return level;
    }
}
