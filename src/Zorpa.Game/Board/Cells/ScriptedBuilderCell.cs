namespace Zorpa;

/// <summary>A builder whose bubbles are listed in the stage's map. It is seen only while it has something to hide.</summary>
public abstract class ScriptedBuilderCell : Cell
{
    /// <summary>The next entry of the list.</summary>
    protected int _makeCount;

    public Unit? MakeUnit { get; set; }

    public override bool IsBuilder() => true;

    public override bool IsAttachable() => false;

    public override bool CanBringBubbleFromOthers() => false;

    public override void SetMakeUnit(Unit unit)
    {
        MakeUnit = unit;
        PlayAnimation("Away");
    }

    public override bool Makes(BubbleType type) =>
        MakeUnit?.Bubbles?.Skip(_makeCount).Any(bubble => bubble.BubbleType == type) ?? false;

    public override void OnGameStart() => Deactive();

    /// <summary>Whoever aims sees the uppermost friends.</summary>
    public override void OnReady()
    {
        base.OnReady();
        if (IsCurrentAnimationName("Gather")) PlayAnimation("Scatter");
    }

    /// <summary>What waits above it is hidden behind it, which takes masks.</summary>
    protected override void ReserveBubbles(List<Bubble> bubbles, Cell target)
    {
        Object.IsActive = !Setting.isMaskDisableDevice;
        PlayAnimation("Gather");
        base.ReserveBubbles(bubbles, target);
    }

    protected Bubble BuildNext(Cell target, CellGrid.ReserveType reserveType)
    {
        var entry = MakeUnit!.Bubbles![_makeCount++];
        if (entry.Color != MapEditor_BubbleColor.RANDOM_BUBBLE) return BuildBubble(entry);
        return reserveType switch
        {
            CellGrid.ReserveType.RANDOM => Game.BubbleFactory.BuildBubble(),
            CellGrid.ReserveType.COMBO_BLOCK => Game.BubbleFactory.BuildRandomBubbleExcept(target.GetTypesFromNeighborToAvoidPop()),
            CellGrid.ReserveType.SPECIAL_BLOCK => Game.BubbleFactory.BuildRandomBubbleExcept(target.GetTypesFromNeighborToAvoidSpecialBubble()),
            CellGrid.ReserveType.REPLAY => Game.BubbleFactory.BuildBubble(Game.Grid.GetWrittenColour(target), BubbleType.Normal, null),
            _ => throw new ArgumentOutOfRangeException(nameof(reserveType), reserveType, "A builder's list can't choose a colour this way."),
        };
    }
}
