/*
 * Collects the places on the walkers' paths, keeps the cells there that can take a bomb, and
 * upgrades a draw of them to TargetType. A preview takes the board's first path instead and needs
 * no walker.
 */
namespace Zorpa;

/// <summary>Lays bombs in the way of path-walkers, who get dizzy from them.</summary>
public sealed class PackManPathBomb : BaseUpgradeSkillComponent
{
    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    [Authored] public BubbleType TargetType { get; set; }

    private static bool IsPreview => Game.Instance is SkillPreviewGame;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (IsException(caster)) return;
        var cells = DrawCells(caster, GetTargetList(), nameof(MinCount), nameof(MaxCount));
        PlayUpgrade(cells, _ => TargetType);
        // PlayUpgrade doesn't report the cells as changed, so it is done here.
        Game.Grid.ChangedCellList.AddRange(cells);
    }

    public override bool IsException(ISkillCaster caster) => !IsPreview && (Game.Stage is not PackManStageManager || !GetTargetList().Any());

    /// <summary>Where a friend lies, or nothing.</summary>
    private static IEnumerable<Cell> GetTargetList() => GetPackManPathPosList().Select(Game.Grid.GetCell).OfType<Cell>()
        .Where(cell => cell.IsBoundedCell() && cell.BubbleType == BubbleType.Normal);

    /// <summary>
    /// Paths may cross. Distinct keeps a shared place from having two chances in the draw, and a
    /// walker without a path adds nothing.
    /// </summary>
    private static IEnumerable<Pos3> GetPackManPathPosList() => IsPreview
        ? Game.Grid.GetFirstBubbleMovePath() ?? []
        : Game.Grid.GetBubbleByType(BubbleType.PackMan).SelectMany(walker => Game.Grid.GetBubbleMovePath(walker!) ?? []).Distinct();
}
