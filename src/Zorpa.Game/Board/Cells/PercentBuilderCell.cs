/*
 * Turns the weights of its unit into adjoining ranges and picks a stack of bubbles by a random
 * number within them. One stack is drawn ahead and shown on the builder; the next GenerateBubble
 * hands over that very stack, so what was shown is what comes. SetMakeUnit, OnReady and
 * OnArrangeEnd draw the next one. Without weights nothing is shown, and Cell chooses the bubble.
 */
namespace Zorpa;

/// <summary>Draws one of several things to make, and shows beside itself what comes next.</summary>
public partial class PercentBuilderCell : Cell
{
    /// <summary>
    /// Holds one stack at most. Those in the queue inherited from Cell already belong to a target;
    /// this one doesn't yet.
    /// </summary>
    private readonly Queue<List<Bubble>> _preReservedBubbleQueue = new();
    private readonly List<BuildInfo> _buildInfos = [];
    private int _maxWeight;

    public override bool IsBuilder() => true;

    public override bool IsAttachable() => false;

    public override bool CanBringBubbleFromOthers() => false;

    public override BubbleMoveType GetMoveBuilderType() => BubbleMoveType.TO_SPECIAL_BUILDER;

    public override void Init()
    {
        base.Init();
        Object.IsActive = true;
    }

    public override void OnReady()
    {
        Object.IsActive = true;
        PreReserveBubble();
    }

    public override void OnArrangeEnd() => PreReserveBubble();

    /// <summary>It keeps its own colours.</summary>
    public override void SetDefaultColor(Colour color) { }

    public override void OnShootBlocked() => SoundManager.PlaySfx("bubble_error");

    public override void SetMakeUnit(Unit unit)
    {
        _buildInfos.Clear();
        _maxWeight = 0;
        foreach (var info in unit.BuildInfos ?? [])
        {
            // Each range starts where the last ended: weights 30 and 70 give 0 to 30 and 30 to
            // 100, so a draw of 30 takes the second. A weight of 0 leaves an empty range, which no
            // draw hits.
            _buildInfos.Add(new BuildInfo(info, _maxWeight, _maxWeight + info.Weight));
            _maxWeight += info.Weight;
        }
        PreReserveBubble();
    }

    public override bool Makes(BubbleType type) =>
        _buildInfos.Exists(info => info.buildInfo.Bubbles.Exists(bubble => bubble.BubbleType == type));

    /// <summary>Shows the next draw, small, unless one is shown.</summary>
    public void PreReserveBubble()
    {
        // Several callers may ask in a row, and this keeps them from drawing a second stack.
        if (_preReservedBubbleQueue.Count > 0 || _maxWeight <= 0) return;
        var bubbles = Draw();
        _preReservedBubbleQueue.Enqueue(bubbles);
        foreach (var bubble in bubbles)
        {
            bubble.RestoreHigherOrder();
            bubble.Attach(Object);
            bubble.Transform.Position = Transform.Position;
            bubble.Transform.LocalScale = SmallScale;
            bubble.Default();
            bubble.Appear();
        }
    }

    public override void GenerateBubble(Cell target, CellGrid.ReserveType reserveType)
    {
        // Only here does the reserve type matter; with weights, the draw alone decides.
        if (_maxWeight <= 0)
        {
            base.GenerateBubble(target, reserveType);
            return;
        }
        // The shown stack serves the first target. More targets before the next PreReserveBubble
        // get stacks drawn on the spot, never shown here.
        if (!_preReservedBubbleQueue.TryDequeue(out var bubbles))
        {
            bubbles = Draw();
            foreach (var bubble in bubbles) bubble.RestoreDefaultAnim();
        }
        ReserveBubbles(bubbles, target);
    }

    public override void PullUpToHigherLayer() => ChangeLayers(GetHigherLayerName, bubble => bubble.PullUpToHigherLayer());

    public override void RestoreHigherOrder() => ChangeLayers(GetNormalLayerName, bubble => bubble.RestoreHigherOrder());

    protected override void ReserveBubbles(List<Bubble> bubbles, Cell target)
    {
        Object.IsActive = true;
        base.ReserveBubbles(bubbles, target);
    }

    private List<Bubble> Draw()
    {
        Game.Witness?.OnMoment();
        var draw = RandomHelper.Random(0, _maxWeight);
        var drawn = _buildInfos.Find(info => info.StartWeight <= draw && draw < info.EndWeight)!;
        return [.. drawn.buildInfo.Bubbles.Select(BuildBubble)];
    }

    private void ChangeLayers(Func<string, string> change, Action<Bubble> changeBubble)
    {
        foreach (var picture in Object.FindAll<Image>(withInactive: true)) ChangeLayer(picture, change);
        // The shown stack lies in this queue and not among the cell's own bubbles, so it has to be
        // changed along with the pictures.
        foreach (var bubbles in _preReservedBubbleQueue) bubbles.ForEach(changeBubble);
    }
}
