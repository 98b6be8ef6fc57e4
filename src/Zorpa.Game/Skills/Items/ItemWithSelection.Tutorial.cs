using System.Collections;

namespace Zorpa;

// As a lesson shows it, which holds the screens and the darkness itself.
public sealed partial class ItemWithSelection
{
    private const float LessonFlowDelay = 0.6f;

    /// <summary>The player strikes the cell that a lesson points at, and no other. It costs nothing.</summary>
    /// <param name="emphasised">The cells that the lesson speaks of: they are seen above its darkness.</param>
    public IEnumerator UseItemWithTutorial(List<Pos3> emphasised, Pos3 touchPos, TutorialView view)
    {
        try
        {
            HoldBoard();
            Game.Grid.PullUpToTutorialEmphasis(emphasised);
            Game.Shooter.IsItemTutorial = true;
            Cell? picked = null;
            yield return Game.Shooter.SelectPositionCell(cell => picked = cell, cell => cell.IsSkillTarget() && cell.Pos3 == touchPos);
            view.HideArrow();
            view.HideHand();
            view.HideSpeech();
            Game.Grid.RestoreTutorialEmphasis(emphasised);
            yield return WindUp(picked!);
            StartSkill();
            PlaySound();
            yield return Util.WaitForSeconds(TurnDelay);
            view.HideDimmed();
            Game.Grid.ResetSelectLayer();
            Game.Cycle.ReleaseWaitingObject(this);
            yield return Util.WaitForSeconds(LessonFlowDelay);
        }
        finally
        {
            if (Game.HasInstance()) LetGoOfBoard();
        }
        yield return Util.WaitForSeconds(MOVE_DELAY_TIME);
    }
}
