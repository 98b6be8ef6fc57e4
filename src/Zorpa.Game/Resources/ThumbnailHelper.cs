namespace Zorpa;

/// <summary>Shows a reward or a price: its picture and how much of it. Either part may be missing.</summary>
public static class ThumbnailHelper
{
    /// <summary>What is counted in time or on a card shows no number.</summary>
    public static void UpdateItemSprite(Image? image, Text? text, string itemId, int count)
    {
        if (MasterData.GetItem(itemId) is not { } item) return;
        Show(image, QuentaResources.Thumbnail(item, count), text, item.Type is ItemType.TIMEITEM or ItemType.STAMP ? "" : $"X{count}");
    }

    public static void UpdateGoodsSprite(Image? image, Text? text, ItemType type, int count) =>
        Show(image, QuentaResources.GoodsThumbnail(type, 1), text, $"X{count}");

    /// <summary>Real money has neither picture nor number here.</summary>
    public static void UpdateSellTypeSprite(Image? image, Text? text, SellType sellType, int count)
    {
        if (sellType != SellType.cash) Show(image, QuentaResources.GoodsThumbnail(sellType), text, $"{count}");
    }

    private static void Show(Image? image, Sprite? picture, Text? text, string words)
    {
        image?.Sprite = picture;
        text?.Value = words;
    }
}
