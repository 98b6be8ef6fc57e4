namespace Zorpa;

// The colours of the stage. Those of its goals come first, and as many as the stage has are in play.
public partial class BubbleFactory
{
    private readonly List<BubbleID> _bubbleIdList = [];
    private readonly List<BubbleID> _choice = [];
    private List<BubbleID> _normalBubbleIds = [];

    /// <summary>How many colours are in play.</summary>
    public virtual int MaxType => Math.Min(MainGameStageManager.MaxType, _normalBubbleIds.Count);

    /// <summary>Those that no cube of a single face has had yet.</summary>
    public List<BubbleID> ColoursLeftForCubes { get; } = [];

    /// <summary>The one object for this text.</summary>
    public static BubbleID GetBubbleId(string bubbleIdStr) => Instance.GetBubbleId_Internal(bubbleIdStr);

    /// <summary>The colours in play.</summary>
    public List<BubbleID> GetAllBubbleHashs() => _normalBubbleIds[..MaxType];

    /// <summary>The colour with that number, counted from 0; null behind the last one.</summary>
    public BubbleID? IndexToBubbleHash(int index) => index < _normalBubbleIds.Count ? _normalBubbleIds[index] : null;

    public MapEditor_BubbleColor BubbleHashToMapToolColor(BubbleID bubbleId) =>
        (MapEditor_BubbleColor)(_normalBubbleIds.IndexOf(bubbleId) + 1);

    /// <summary>Any colour in play.</summary>
    public virtual BubbleID GetRandBubbleID() => _normalBubbleIds[RandomHelper.Random(0, MaxType)];

    /// <summary>Any colour in play but these, or any at all when that leaves none.</summary>
    public virtual BubbleID GetBubbleHashExcept(IEnumerable<BubbleID> exceptHashList)
    {
        _choice.Clear();
        for (var i = 0; i < MaxType; i++)
        {
            if (!exceptHashList.Contains(_normalBubbleIds[i])) _choice.Add(_normalBubbleIds[i]);
        }
        return _choice.Count > 0 ? _choice.GetRandomItem() : GetRandBubbleID();
    }

    private BubbleID GetBubbleId_Internal(string text)
    {
        foreach (var id in _bubbleIdList)
        {
            if (id.BubbleIdStr == text) return id;
        }
        _bubbleIdList.Add(new BubbleID(text));
        return _bubbleIdList[^1];
    }
}
