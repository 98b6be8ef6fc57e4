using PB.Character;
using PB.Enum;
using PB.Item;
using PB.Stage;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    private const string Coin = "coin";

    /// <summary>Calls the saucer. Nobody keeps one, it lies in its letter until it is used.</summary>
    private const string Ticket = "GACHATICKET";

    /// <summary>Packages that are being unpacked, so that one inside itself ends there.</summary>
    private readonly HashSet<string> _openPackages = [];

    /// <summary>Puts an item where its kind belongs, just as the game does on its side.</summary>
    public void Give(string itemId, long count)
    {
        switch (KindOf(itemId))
        {
            case "COIN": Home.FreeCoin = Sum(Home.FreeCoin, count); break;
            case "RUBY": Home.FreeRuby = Sum(Home.FreeRuby, count); break;
            case "STAR": Home.Star = Sum(Home.Star, count); break;
            case "CHURROS": AddChurros(count); break;
            case "CHARACTER": AddCharacter(itemId, count); break;
            case "PHOTO": AddPhoto(itemId); break;
            case "DECO": AddDeco(itemId); break;
            case "TIMEITEM": Extend(itemId, minutes: count); break;
            case "ITEM": Item(itemId).Amount += count; break;
            case Ticket: Send(PBLetterType.GachaEvent, itemId, (int)count); break;
            case "PACKAGE": Unpack(itemId); break;
            case var kind:
                throw new InvalidOperationException(
                    $"Nobody can be given \"{itemId}\" of kind {kind ?? "none"}; see the table Item/item.");
        }
    }

    public bool IsPhoto(string itemId) => KindOf(itemId) == "PHOTO";

    /// <summary>Whether a time item still has time left.</summary>
    public bool IsRunning(string itemId) => Home.UserItems.Any(item => item.ItemId == itemId && item.Amount > Now);

    /// <summary>Takes one unit of an item into a stage. Time items last until their time is over.</summary>
    public void TakeAlong(string itemId)
    {
        if (KindOf(itemId) == "TIMEITEM")
        {
            if (!IsRunning(itemId)) throw new Refusal(ErrorCode.TimeItemOver, $"The time of {itemId} is over.");
        }
        else if (Item(itemId) is { Amount: > 0 } item) item.Amount--;
        else throw new Refusal(ErrorCode.OutOfDate, $"The player has no {itemId}.");
    }

    /// <summary>What the game reports as used is gone, even if it should have been there no more.</summary>
    public void Use(IEnumerable<PBUsedItem> items)
    {
        foreach (var used in items.Where(used => used.Amount > 0 && KindOf(used.ItemId) == "ITEM"))
            Item(used.ItemId).Amount = Math.Max(0, Item(used.ItemId).Amount - used.Amount);
    }

    private string? KindOf(string itemId) =>
        itemId == Coin ? "COIN" : _tables.Items.FirstOrDefault(row => row.item_id == itemId)?.item_type;

    /// <summary>A package is unpacked once, however many of it there are.</summary>
    private void Unpack(string packageId)
    {
        if (!_openPackages.Add(packageId)) return;
        foreach (var row in _tables.Packages.Where(row => row.package_Id == packageId)) Give(row.item_id!, row.count);
        _openPackages.Remove(packageId);
    }

    /// <summary>An item stays listed when none is left: only so does the game hear of it.</summary>
    private PBUserItem Item(string itemId)
    {
        if (Home.UserItems.FirstOrDefault(item => item.ItemId == itemId) is { } known) return known;
        var item = new PBUserItem { ItemId = itemId };
        Home.UserItems.Add(item);
        return item;
    }

    private void Extend(string itemId, long minutes)
    {
        var item = Item(itemId);
        item.Amount = Math.Max(item.Amount, Now) + minutes * 60_000;
    }

    private void AddCharacter(string id, long count)
    {
        if (Home.UserCharacters.FirstOrDefault(character => character.CharId == id) is { } known)
            known.Amount = Sum(known.Amount, count);
        else
            Home.UserCharacters.Add(new PBUserCharacter { CharId = id, Amount = Sum(0, count) });
    }

    private void AddDeco(string id)
    {
        if (Home.UserDecos.All(deco => deco.DecoId != id)) Home.UserDecos.Add(new PBUserDeco { DecoId = id });
    }
}
