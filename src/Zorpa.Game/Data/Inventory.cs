namespace Zorpa;

/// <summary>Items, photos and decorations that the player owns. Of several records with one id the first counts.</summary>
public sealed class Inventory
{
    public List<Item> Items { get; } = [];
    public List<Photo> Photos { get; } = [];
    public List<Deco> Decos { get; } = [];

    public void AddItem(string itemId, long count) => RecordOf(itemId).Count += count;

    public void SetItem(string itemId, long count) => RecordOf(itemId).Count = count;

    /// <summary>Without those used in a stage that isn't settled yet.</summary>
    public long GetItem(string itemId)
    {
        var count = Find(itemId)?.Count ?? 0;
        return MasterData.GetStageSlotType(itemId) == StageSlotType.IN ? count - CountStorage.Get(itemId) : count;
    }

    /// <summary>By the server's count, which doesn't know of the uses in a running stage.</summary>
    public bool IsItemUsable(string itemId, long count) => Find(itemId)?.Count >= count;

    /// <summary>May go below 0: the server knows better how many there were.</summary>
    public void UseItem(string itemId, long count)
    {
        if (Find(itemId) is { } item) item.Count -= count;
    }

    /// <summary>For an item that works for a time: until when, in Unix milliseconds of the server's clock.</summary>
    public long GetExpiredTime(string itemId) => Find(itemId)?.Count ?? 0;

    public void AddPhoto(string photoId) => Photos.Add(new Photo { PhotoId = photoId });

    public bool HasPhoto(string photoId) => Photos.Exists(photo => photo.PhotoId == photoId);

    public void AddDeco(string decoId, bool status, bool closed) =>
        Decos.Add(new Deco { Id = decoId, Status = status, Closed = closed });

    public Deco? GetDeco(string decoId) => Decos.Find(deco => deco.Id == decoId);

    /// <summary>The mission of this decoration is over.</summary>
    public void MissionCloseDeco(string decoId)
    {
        if (GetDeco(decoId) is { } deco) deco.Closed = true;
    }

    /// <summary>Puts one decoration in the place of another.</summary>
    public void SwitchDeco(string currentDecoId, string targetDecoId)
    {
        var (current, target) = (GetDeco(currentDecoId), GetDeco(targetDecoId));
        if (current is not null) current.Status = false;
        if (target is not null) target.Status = true;
        if (current is null || target is null)
            Debug.LogWarning("Deco is NULL", $"Current Deco = {currentDecoId}", $"Target Deco = {targetDecoId}");
    }

    private Item? Find(string itemId) => Items.Find(item => item.ItemId == itemId);

    private Item RecordOf(string itemId)
    {
        if (Find(itemId) is { } known) return known;
        var item = new Item { ItemId = itemId };
        Items.Add(item);
        return item;
    }

    public sealed class Item
    {
        public string ItemId { get; init; } = "";

        /// <summary>For an item that works for a time: until when.</summary>
        public long Count { get; set; }
    }

    public sealed class Photo
    {
        public string PhotoId { get; init; } = "";
    }

    public sealed class Deco
    {
        public string Id { get; init; } = "";

        /// <summary>It stands at its spot now.</summary>
        public bool Status { get; set; }

        /// <summary>Its mission is over.</summary>
        public bool Closed { get; set; }
    }
}
