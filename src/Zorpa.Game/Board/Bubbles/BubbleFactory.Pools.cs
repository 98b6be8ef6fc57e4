namespace Zorpa;

// Where bubbles wait: one pool for each colour, one for each special kind.
public partial class BubbleFactory
{
    private const int MaxPoolCapacity = 16;
    private const int SparePoolCapacity = 5;

    /// <summary>For kinds that nobody expected.</summary>
    private const int UnexpectedPoolCapacity = 4;

    /// <summary>Behind special kinds, where both meet.</summary>
    private const int NormalOrder = -5;

    private readonly List<NormalBubblePool<Bubble>> _normalBubblePoolsByColorType = [];
    private readonly Dictionary<BubbleType, SceneObjectPool<Bubble>> _bubblePoolsBySpecialType = [];
    private readonly List<BubbleMaterial> _bubbleMaterials = [];

    /// <summary>Bubbles made at once of a colour in play.</summary>
    public virtual int MAX_NORMAL_POOL_CAPACITY => MaxPoolCapacity;

    /// <summary>Bubbles made at once of a colour that can only come by a skill or the like.</summary>
    public virtual int SPARE_NORMAL_POOL_CAPACITY => SparePoolCapacity;

    /// <summary>How all bubbles of a kind behave.</summary>
    public BubbleMaterial GetBubbleMaterial(BubbleType type)
    {
        foreach (var known in _bubbleMaterials)
        {
            if (known.SpecialbubbleType == type) return known;
        }
        var material = QuentaResources.BubbleMaterial(type) ?? throw new InvalidOperationException(
            $"There is no {type}BubbleMaterial, which tells how such bubbles behave; add it to content/materials/bubblematerials.");
        _bubbleMaterials.Add(material);
        return material;
    }

    public SceneObjectPool<Bubble>? GetNormalBubblePool(BubbleID? bubbleId)
    {
        if (bubbleId is null) return null;
        bubbleId = GetBubbleId(bubbleId.BubbleIdStr);
        foreach (var pool in _normalBubblePoolsByColorType)
        {
            if (pool.BubbleHash == bubbleId) return pool;
        }
        return null;
    }

    /// <summary>Bubbles that wait to be used.</summary>
    public int GetBubbleCountInPool() =>
        _normalBubblePoolsByColorType.Sum(pool => pool.RemainCount()) + _bubblePoolsBySpecialType.Values.Sum(pool => pool.RemainCount());

    /// <summary>All there are, and those first that are in play even where only some are.</summary>
    protected virtual List<string> ChooseColours() => CharacterManager.GetBubbleBallIds();

    /// <summary>The bombs of which a stage often needs several at once.</summary>
    protected virtual void BuildSpecialBombBubblePool()
    {
        BuildBubblePoolByType(BubbleType.MiniBomb, 8);
        BuildBubblePoolByType(BubbleType.LineBomb, 5);
        BuildBubblePoolByType(BubbleType.RainbowBomb, 3);
        BuildBubblePoolByType(BubbleType.BigBomb, 3);
        BuildBubblePoolByType(BubbleType.MegaBomb, 3);
    }

    protected void BuildBubblePoolByType(BubbleType type, int capacity) =>
        _bubblePoolsBySpecialType[type] = new SceneObjectPool<Bubble>(capacity, () => MakeSpecialBubble(type));

    private void BuildNormalBubblePool()
    {
        _normalBubbleIds = [.. ChooseColours().Select(GetBubbleId)];
        for (var i = 0; i < _normalBubbleIds.Count; i++)
        {
            var color = _normalBubbleIds[i];
            var capacity = i < MaxType ? MAX_NORMAL_POOL_CAPACITY : SPARE_NORMAL_POOL_CAPACITY;
            _normalBubblePoolsByColorType.Add(new NormalBubblePool<Bubble>(color, capacity, () => MakeNormalBubble(color)));
        }
    }

    private SceneObjectPool<Bubble>? PoolOf(Bubble bubble) => bubble.BubbleType == BubbleType.Normal
        ? GetNormalBubblePool(bubble.ID)
        : _bubblePoolsBySpecialType.GetValueOrDefault(bubble.BubbleType);

    private Bubble TakeNormalBubble(BubbleID? color) => GetNormalBubblePool(color)?.Pop()
        ?? throw new ArgumentException($"\"{color?.BubbleIdStr}\" is no colour of this stage; it has {string.Join(", ", _normalBubbleIds.Select(id => id.BubbleIdStr))}.");

    private Bubble GetSpecialBubble(BubbleType type)
    {
        if (_bubblePoolsBySpecialType.TryGetValue(type, out var pool)) return pool.Pop();
        BuildBubblePoolByType(type, UnexpectedPoolCapacity);
        return MakeSpecialBubble(type);
    }

    private Bubble MakeNormalBubble(BubbleID color)
    {
        var bubble = Make(QuentaResources.Bubble(color.BubbleIdStr), BubbleType.Normal, $"bubbles/{color.BubbleIdStr}_Bubble");
        bubble.RenewOrder(NormalOrder);
        return bubble;
    }

    private Bubble MakeSpecialBubble(BubbleType type) =>
        Make(QuentaResources.SpecialBubble(type.ToString()), type, $"specialbubbles/{type}/{type}");

    private Bubble Make(Bubble? bubble, BubbleType type, string template)
    {
        if (!bubble.Exists()) throw new InvalidOperationException($"There is no bubble \"{template}\"; add it to content/templates.");
        bubble.Material = GetBubbleMaterial(type);
        Park(bubble);
        return bubble;
    }

    /// <summary>Out of sight, and as good as new.</summary>
    private void Park(Bubble bubble)
    {
        bubble.Deactive();
        bubble.Attach(Object);
        bubble.EndUse();
    }
}
