using System.Globalization;

namespace Zorpa;

public static partial class MasterData
{
    public static ItemData? GetItem(string id) => Tables.Item.GetData(id);

    public static bool ExistItem(string id) => Tables.Item.ExistsData(id);

    /// <summary>The first item of a type, which for goods is the only one; "" when there is none.</summary>
    public static string ItemTypeToId(ItemType type) => Tables.Item.GetAllData().FirstOrDefault(item => item.Type == type)?.Id ?? "";

    public static ItemLinkData? GetItemLink(string itemId) => Tables.ItemLink.GetData(itemId);

    public static ShopData? GetShopItem(string billingId) => Tables.Shop.GetData(billingId);

    public static bool ExistShop(string billingId) => Tables.Shop.ExistsData(billingId);

    /// <summary>What a package holds.</summary>
    public static IReadOnlyList<PackageData> GetPackgeItems(string packageId) => Tables.Package.GetDataGroup(packageId);

    /// <summary>What a price tier costs in the player's country; "" for a tier that nobody knows.</summary>
    public static string GetShopItemPriceByTier(int tier)
    {
        if (Tables.MarketData.GetData(tier) is not { } price) return "";
        return Setting.ServerCountryCode.ToLowerInvariant() switch
        {
            Setting.CountryCodes.KOREA => Text("₩", price.Krw),
            Setting.CountryCodes.JAPAN => Text("¥", price.Jpy),
            Setting.CountryCodes.TAIWAN => Text("$", price.Twd),
            Setting.CountryCodes.THAILAND => Text("฿", price.Thb),
            _ => Text("$", price.Usd, decimals: 2),
        };

        static string Text(string currency, float amount, int decimals = 0) =>
            currency + amount.ToString($"n{decimals}", CultureInfo.InvariantCulture);
    }
}
