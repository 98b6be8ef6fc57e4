using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>The player shoots where a step points. A finger beside that cell is good enough.</summary>
public class Pos3TouchTutorialComponent : BoardTutorialComponent
{
    public Pos3TouchTutorialComponent() => (ProcessType, HandType) = (TutorialProcessType.PosTouch, TutorialHandType.Hand);

    /// <summary>The first one is where the ball goes.</summary>
    [Authored] public List<Pos3> TouchPosList { get; set; } = [];

    [Authored] public List<Pos3> EmphasisPosList { get; set; } = [];

    private Pos3 Target => TouchPosList.FirstOrDefault();

    public override void Init(TutorialView? view)
    {
        Game.Grid.RestoreTutorialEmphasis();
        base.Init(view);
    }

    public override Vector3 GetArrowPos() => Game.Grid.PlaceOf(Target);

    public override bool IsConditionSatisfied(Pos3? touched) =>
        touched is { } pos && (pos == Target || Pos3Helper.NeiborPos3List.Contains(pos - Target));

    /// <summary>The shot follows when the lesson lets the stage go on.</summary>
    public override IEnumerator DoAction(Pos3? touched)
    {
        Game.Shooter.SelectCellByOthers(Target);
        return base.DoAction(touched);
    }

    protected override void Raise() => Game.Grid.PullUpToTutorialEmphasis([.. TouchPosList, .. EmphasisPosList]);

    protected override void Restore() => Game.Grid.RestoreTutorialEmphasis([.. TouchPosList, .. EmphasisPosList]);
}
