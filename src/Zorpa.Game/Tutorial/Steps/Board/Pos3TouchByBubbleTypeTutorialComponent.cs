/*
 * Accepts a shot at any cell that held a bubble of the chosen kind when the step started. Init
 * stores those cells, and the arrow, the touch check, the lifting and the restoring read that
 * stored list.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>The player shoots at any bubble of one kind.</summary>
public sealed class Pos3TouchByBubbleTypeTutorialComponent : BoardTutorialComponent
{
    private List<Pos3> _touchPosList = [];

    /// <summary>
    /// The base constructor runs first, so IsDimmedUse stays true and only its ProcessType is
    /// replaced.
    /// </summary>
    public Pos3TouchByBubbleTypeTutorialComponent() => (ProcessType, HandType) = (TutorialProcessType.PosTouch, TutorialHandType.Hand);

    [Authored] public BubbleType BubbleType { get; set; }

    /// <summary>
    /// Asks the grid afresh, because _touchPosList is empty before Init.
    /// </summary>
    public override bool IsPossible => BubblesOfType.PlacesOf(BubbleType).Count > 0;

    public override void Init(TutorialView? view)
    {
        _touchPosList = BubblesOfType.PlacesOf(BubbleType);
        base.Init(view);
    }

    public override Vector3 GetArrowPos() => Game.Grid.PlaceOf(_touchPosList.FirstOrDefault());

    public override bool IsConditionSatisfied(Pos3? touched) => touched is { } pos && _touchPosList.Contains(pos);

    public override IEnumerator DoAction(Pos3? touched)
    {
        // Needs a touch that IsConditionSatisfied has accepted, as null has no Value.
        Game.Shooter.SelectCellByOthers(touched!.Value);
        return base.DoAction(touched);
    }

    protected override void Raise() => Game.Grid.PullUpToTutorialEmphasis(_touchPosList);

    protected override void Restore() => Game.Grid.RestoreTutorialEmphasis(_touchPosList);
}
