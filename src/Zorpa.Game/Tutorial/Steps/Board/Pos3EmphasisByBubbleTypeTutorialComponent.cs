/*
 * Looks up the cells of one bubble kind when the step starts and keeps them, so the same cells are
 * lifted and restored.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Shows all bubbles of one kind, wherever they lie.</summary>
public sealed class Pos3EmphasisByBubbleTypeTutorialComponent : BoardTutorialComponent
{
    private List<Pos3> _emphasisPosList = [];

    [Authored] public BubbleType BubbleType { get; set; }

    public override void Init(TutorialView? view)
    {
        // Must precede base.Init, which calls Raise and would otherwise lift an empty list.
        _emphasisPosList = BubblesOfType.PlacesOf(BubbleType);
        base.Init(view);
    }

    public override Vector3 GetArrowPos() => Game.Grid.PlaceOf(_emphasisPosList.FirstOrDefault());

    protected override void Raise() => Game.Grid.PullUpToTutorialEmphasis(_emphasisPosList);

    protected override void Restore() => Game.Grid.RestoreTutorialEmphasis(_emphasisPosList);
}
