namespace Zorpa;

/// <summary>Where things go that the player gets.</summary>
public sealed partial class Player
{
    private const string CoinId = "coin";
    private const long MillisecondsPerMinute = 60_000;

    /// <summary>Packages that are being unpacked, so that one inside itself ends there.</summary>
    private readonly HashSet<string> _openPackages = [];

    /// <summary>Coins need no row in the table.</summary>
    public void AddItems(string itemId, long count)
    {
        if (itemId == CoinId) Wallet.AddCoin(count);
        else if (RowOf(itemId) is not { } item) return;
        else if (item.Type == ItemType.PACKAGE) Unpack(itemId, _ => true);
        else Add(item.Type, itemId, count);
    }

    /// <summary>
    /// Something bought, of which a part was paid for. Only rubies remember that; of a package only coins and rubies arrive.
    /// </summary>
    public void AddItems(string itemId, long paidCount, long freeCount)
    {
        if (RowOf(itemId) is not { } item) return;
        if (item.Type == ItemType.RUBY) Wallet.AddRuby(paidCount, freeCount);
        else if (item.Type == ItemType.PACKAGE) Unpack(itemId, content => content is ItemType.COIN or ItemType.RUBY);
        else Add(item.Type, itemId, paidCount + freeCount);
    }

    /// <summary>Takes over what the server counted. Everything but churros and items has replies of its own.</summary>
    public void SetItems(string itemId, long count)
    {
        switch (MasterData.GetItem(itemId)?.Type)
        {
            case ItemType.CHURROS: Wallet.SetChurros(count); break;
            case ItemType.ITEM or ItemType.TIMEITEM: Inventory.SetItem(itemId, count); break;
        }
    }

    private static ItemData? RowOf(string itemId)
    {
        var item = MasterData.GetItem(itemId);
        if (item is null) Debug.LogWarning($"{itemId} item data is null.");
        return item;
    }

    private void Unpack(string packageId, Func<ItemType?, bool> isGranted)
    {
        if (!_openPackages.Add(packageId))
        {
            Debug.LogError($"The package {packageId} contains itself; take it out of its rows.");
            return;
        }
        try
        {
            foreach (var content in MasterData.GetPackgeItems(packageId))
                if (isGranted(MasterData.GetItem(content.ItemId)?.Type)) AddItems(content.ItemId, content.Count);
        }
        finally
        {
            _openPackages.Remove(packageId);
        }
    }

    private void Add(ItemType type, string itemId, long count)
    {
        switch (type)
        {
            case ItemType.COIN: Wallet.AddCoin(count); break;
            case ItemType.RUBY: Wallet.AddRuby(count); break;
            case ItemType.CHURROS: Wallet.AddChurros(count); break;
            case ItemType.STAR: Wallet.AddStar(count); break;
            case ItemType.CHARACTER: CharacterManager.AddCharacter(itemId, (int)count); break;
            case ItemType.PHOTO: Inventory.AddPhoto(itemId); break;
            case ItemType.ITEM or ItemType.GACHATICKET: Inventory.AddItem(itemId, count); break;
            case ItemType.DECO: Inventory.AddDeco(itemId, status: false, closed: false); break;
            case ItemType.TIMEITEM: Prolong(itemId, count); break;
            default: Debug.LogError($"{itemId} can't be given: nobody holds things of type {type}."); break;
        }
    }

    /// <summary>What still works is prolonged; what has run out begins now.</summary>
    private void Prolong(string itemId, long minutes)
    {
        var start = Math.Max(Inventory.GetExpiredTime(itemId), TimeManager.NowUnixTimeMilliSeconds);
        Inventory.SetItem(itemId, start + minutes * MillisecondsPerMinute);
    }
}
