namespace Zorpa;

/// <summary>Shuffles all that moves on the board, so that a certain number of matches are ready to pop.</summary>
public sealed class Rematch : BaseSkillActionComponent
{
    private const float SWAP_MOTION_TIME = 0.3f;

    // How likely each number of matches is.
    [SkillKeyProperty] public int Pop0Rate;
    [SkillKeyProperty] public int Pop1Rate;
    [SkillKeyProperty] public int Pop2Rate;
    [SkillKeyProperty] public int Pop3Rate;
    [SkillKeyProperty] public int Pop4Rate;
    [SkillKeyProperty] public int Pop5Rate;

    /// <summary>An effect on each friend that has found its match.</summary>
    [Authored] public string MatchFxName { get; set; } = "";

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var cells = Game.Grid.GetCellList().FindAll(cell => cell.IsShootable());
        var bubbles = cells.ConvertAll(cell => cell.PickBubbleIgnorePickable()!);
        cells.Shuffle();
        foreach (var (cell, bubble) in cells.Zip(bubbles)) cell.PushBubbleWithoutUpdatePosition(bubble);
        var matches = new MatchMaker(cells).Make(GetPopCount(caster));
        cells.ForEach(cell => cell.BringBubble(SWAP_MOTION_TIME));
        Util.DelayedAction(() => matches.ForEach(Show), SWAP_MOTION_TIME);
    }

    public override bool IsException(ISkillCaster caster) => GetCellListFromTypeList([BubbleType.Normal]).Count == 0;

    private void Show(List<Cell> match)
    {
        foreach (var cell in match)
        {
            cell.Bubble?.Select();
            if (MatchFxName == "") continue;
            var effect = EffectFactory.Instance.InstantiateEffect(MatchFxName);
            effect.SetPosition(cell.Transform.Position);
            effect.SimulateNCollect(1);
        }
    }

    /// <summary>Where nothing is said about it, the most.</summary>
    private int GetPopCount(ISkillCaster caster)
    {
        string[] rates = [nameof(Pop0Rate), nameof(Pop1Rate), nameof(Pop2Rate), nameof(Pop3Rate), nameof(Pop4Rate), nameof(Pop5Rate)];
        var weights = Array.ConvertAll(rates, rate => GetIntKey(caster, rate));
        return weights.Sum() > 0 ? RandomHelper.Probability(weights) : rates.Length - 1;
    }
}
