using System.Numerics;

namespace Zorpa;

/// <summary>For pops of a turn: the new bubbles set out at once, and no phase ends before they have landed.</summary>
public sealed class LifeGenerateBubble : LifeGenerator
{
    /// <summary>Where the next ones must land, in this order. Used once.</summary>
    public static List<Pos3> ReservedPos => Game.Grid.ReservedGeneratePlaces;

    /// <summary>A stage that is won needs no more. Without the arguments there is no delay.</summary>
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (!Game.StageClear.IsClear()) base.DoAction(bubble, []);
    }

    protected override void Hold(MainGameManager cycle, object generation) => cycle.RegistWaitingObject(generation);

    protected override void Release(MainGameManager cycle, object generation) => cycle.ReleaseWaitingObject(generation);

    /// <summary>When the reserved places are too few, the board is filled up from its first cell on.</summary>
    protected override List<Cell> GetTargetCells()
    {
        if (ReservedPos.Count == 0) return base.GetTargetCells();
        List<Cell> reserved = [.. ReservedPos.Select(Game.Grid.GetCell).OfType<Cell>()];
        ReservedPos.Clear();
        return [.. reserved.Union(Game.Grid.GetCellList()).Where(cell => cell.IsAttachable()).Take(GenerateCount)];
    }

    protected override float TimeFor(float distance) => base.TimeFor(distance) * Game.ActionTimeScale;

    protected override void GenerateBubble(Vector3 start, Cell target, float time)
    {
        base.GenerateBubble(start, target, time);
        if (GenerateBubbleType == BubbleType.MusicNote) SoundManager.PlaySfx("bubble_musicbox_note");
    }
}
