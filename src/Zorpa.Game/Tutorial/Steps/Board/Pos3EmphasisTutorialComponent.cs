/*
 * Lifts an authored list of cells, while the arrow points at a cell that is authored separately.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Shows some cells of the board.</summary>
public class Pos3EmphasisTutorialComponent : BoardTutorialComponent
{
    [Authored] public List<Pos3> EmphasisPosList { get; set; } = [];
    [Authored] public Pos3 ArrowPos { get; set; }

    public override Vector3 GetArrowPos() => Game.Grid.PlaceOf(ArrowPos);

    public override IEnumerator DoAction(Pos3? touched)
    {
        // This method is no iterator, so the sound plays at the call; the base restores only once
        // its enumerator is advanced.
        SoundManager.PlayButtonGlobalDefault();
        return base.DoAction(touched);
    }

    protected override void Raise() => Game.Grid.PullUpToTutorialEmphasis(EmphasisPosList);

    protected override void Restore() => Game.Grid.RestoreTutorialEmphasis(EmphasisPosList);
}
