namespace Zorpa;

// What lies over a cell, in the order in which it is drawn.
public partial class Cell
{
    private readonly List<BaseOnCellObject> _attachedObjects = [];

    /// <summary>What is drawn above all else that lies here.</summary>
    public BaseOnCellObject? TopObject => _attachedObjects.LastOrDefault();

    /// <summary>What lies over it now.</summary>
    public List<RestoreOnCellObjectInfo> AllOnCellObjectInfos => _attachedObjects.ConvertAll(thing => new RestoreOnCellObjectInfo(thing.Type, thing.Life));

    public void PushCellObject(BaseOnCellObject thing)
    {
        _attachedObjects.Add(thing);
        SortOnCellObject();
    }

    public void SortOnCellObject()
    {
        var sorted = _attachedObjects.OrderBy(thing => DrawingLayers.IndexOf(thing.SortLayerName)).ThenBy(thing => thing.SortOrder).ToList();
        _attachedObjects.Clear();
        _attachedObjects.AddRange(sorted);
    }

    public void PopCellObject(BaseOnCellObject thing) => _attachedObjects.Remove(thing);

    public bool HasOnCellObject() => _attachedObjects.Count > 0;

    public bool HasOnCellObject(OnCellObjectType type) => GetOnCellObject(type).Exists();

    public bool HasOnCellObjects(IEnumerable<OnCellObjectType> types) => types.All(HasOnCellObject);

    /// <summary>The lowest one of that kind.</summary>
    public BaseOnCellObject? GetOnCellObject(OnCellObjectType type)
    {
        foreach (var thing in _attachedObjects)
        {
            if (thing.Type == type) return thing;
        }
        return null;
    }

    public BingoCell? GetBingoCell() => _attachedObjects.OfType<BingoCell>().FirstOrDefault();
}
