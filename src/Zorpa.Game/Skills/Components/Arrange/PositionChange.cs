/*
 * Has the player pick a main cell and then a target cell, and swaps their bubbles. DoAction only
 * starts the routine Switch, which calls Select once for each pick. Both picks land in the one
 * list chosen, and its length tells Switch whether to go on. The component stays registered with
 * the cycle as a waiting object until the routine ends.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The player chooses two bubbles, and they change places.</summary>
public sealed class PositionChange : BaseSkillActionComponent
{
    private const float SwitchTime = 0.3f;

    [Authored] public TargetTypes PositionMain { get; set; }

    [Authored] public TargetTypes PositionTarget { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args) => Util.Run(Switch());

    /// <summary>
    /// Only a missing bomb for the first pick is refused here; a missing target shows up later, in
    /// Switch.
    /// </summary>
    public override bool CheckActionCondition(ISkillCaster caster) => PositionMain != TargetTypes.SpecialBomb || ExistSpecialBomb();

    /// <summary>The phase waits for the player, as long as there is something to choose.</summary>
    private IEnumerator Switch()
    {
        var cycle = Game.Cycle;
        cycle.RegistWaitingObject(this);
        try
        {
            List<Cell> chosen = [];
            yield return Select(GetTargetBubbles(PositionMain), chosen);
            // Select adds nothing when it has no candidates, so the list is still empty and the
            // swap is dropped.
            if (chosen is not [var main]) yield break;
            yield return Select(GetTargetBubbles(PositionTarget), chosen);
            if (chosen is not [_, var target]) yield break;

            // Both bubbles are picked up before either is put down, or the second pick would take
            // the bubble just pushed there.
            var (first, second) = (main.PickBubbleIgnorePickable()!, target.PickBubbleIgnorePickable()!);
            target.PushBubbleWithoutUpdatePosition(first);
            main.PushBubbleWithoutUpdatePosition(second);
            chosen.ForEach(cell => cell.BringBubble(SwitchTime));
            yield return Util.WaitForSeconds(SwitchTime);
        }
        finally
        {
            cycle.ReleaseWaitingObject(this);
        }
    }

    /// <summary>Who was chosen before is seen, too, but can't be chosen again.</summary>
    private static IEnumerator Select(List<Cell> candidates, List<Cell> chosen)
    {
        // If the main bubble is also the sole candidate for the target, nothing is left to choose.
        if (!candidates.Except(chosen).Any()) yield break;
        List<Cell> shown = [.. candidates.Union(chosen)];
        foreach (var cell in shown) cell.Bubble!.Select();
        try
        {
            yield return Game.Shooter.SelectCell(chosen.Add, cell => candidates.Contains(cell) && !chosen.Contains(cell));
        }
        finally
        {
            foreach (var cell in shown) cell.Bubble?.Default();
        }
    }

    /// <summary>
    /// Normal bubbles pass unless SpecialBomb is asked for, special bombs unless Normal is; other
    /// bubbles never pass.
    /// </summary>
    private static List<Cell> GetTargetBubbles(TargetTypes type) => Game.Grid.GetCellList().FindAll(cell => cell.Bubble is { } bubble
        && (bubble.BubbleType == BubbleType.Normal ? type != TargetTypes.SpecialBomb : bubble.IsSpecialBomb() && type != TargetTypes.Normal));
}
