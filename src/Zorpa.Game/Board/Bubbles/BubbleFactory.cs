namespace Zorpa;

/// <summary>
/// Makes every bubble of a stage, takes each back, and chooses colours. All bubbles that a stage is likely to need are made
/// before it begins.
/// </summary>
public partial class BubbleFactory : SingletonSceneObject<BubbleFactory>
{
    /// <summary>For the stage builder, which has just set how many colours are in play.</summary>
    public void BuildPool()
    {
        BuildNormalBubblePool();
        BuildSpecialBombBubblePool();
    }

    /// <summary>A colour, when the kind is normal, or a special kind.</summary>
    /// <param name="bubbleHash">Only colours have one.</param>
    /// <param name="modelData">Only for special kinds; without it the bubble is a new one.</param>
    public Bubble BuildBubble(BubbleID? bubbleHash, BubbleType bubbleType, BubbleModelData? modelData)
    {
        var bubble = bubbleType == BubbleType.Normal ? TakeNormalBubble(bubbleHash) : GetSpecialBubble(bubbleType);
        bubble.BeginUse();
        bubble.CopyModel(bubbleType == BubbleType.Normal ? new BubbleModelData() : modelData ?? new BubbleModelData());
        bubble.Active();
        bubble.ID = GetBubbleId(bubble.Name);
        if (bubbleType == BubbleType.Normal) bubble.ResetOrder();
        return bubble;
    }

    public Bubble BuildBubble(BubbleType type, BubbleModelData? modelData = null) => BuildBubble(null, type, modelData);

    /// <summary>As a stage's map names colours; a random one keeps away from those around it.</summary>
    public Bubble BuildBubble(MapEditor_BubbleColor color, List<BubbleID> aroundList) => color switch
    {
        >= MapEditor_BubbleColor.BUBBLE_A and <= MapEditor_BubbleColor.BUBBLE_H => BuildNormalBubble(IndexToBubbleHash((int)color - 1)),
        MapEditor_BubbleColor.RANDOM_BUBBLE => BuildRandomBubbleExcept(aroundList),
        _ => BuildRandomBubble(),
    };

    public Bubble BuildBubble() => BuildRandomBubble();

    public Bubble BuildRandomBubble() => BuildNormalBubble(GetRandBubbleID());

    public virtual Bubble BuildRandomBubbleExcept(IEnumerable<BubbleID> exceptHashList) =>
        BuildNormalBubble(GetBubbleHashExcept(exceptHashList));

    /// <summary>Whoever returns a bubble twice changes nothing.</summary>
    public void CollectBubble(Bubble bubble)
    {
        if (!bubble.Exists() || bubble.IsCollected) return;
        bubble.RestoreHigherOrder();
        Park(bubble);
        if (PoolOf(bubble) is { } pool) pool.Push(bubble);
        else bubble.Object.Destroy();
    }

    private Bubble BuildNormalBubble(BubbleID? color) => BuildBubble(color, BubbleType.Normal, null);
}
