namespace Zorpa;

/// <summary>Makes every bubble of a stage, takes each back, and chooses colours.</summary>
public partial class BubbleFactory : SingletonSceneObject<BubbleFactory>
{
    private readonly List<BubbleID> _bubbleIdList = [];

    /// <summary>The one object for this text.</summary>
    public static BubbleID GetBubbleId(string bubbleIdStr) => Instance.GetBubbleId_Internal(bubbleIdStr);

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
