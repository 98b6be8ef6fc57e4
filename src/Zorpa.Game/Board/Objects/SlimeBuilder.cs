using PB.Stage;
using Zorpa.Stages;

namespace Zorpa;

/// <summary>Lays the slimes that a stage asks for over its leaves, each time elsewhere.</summary>
public class SlimeBuilder : Component, IBuilderFromMission
{
    private readonly List<SlimeInfo> _slimeInfoList = [];
    private readonly List<SlimeArrangeInfo> _slimeArrangeInfoList = [];

    private static List<PBStageGoal> Goals =>
        StageManager.BalanceInfo?.StageGoalList.Where(goal => SlimeTypeHelper.IsSlimeGoal(goal.GoalType)).ToList() ?? [];

    /// <summary>Null when there is no template of that shape.</summary>
    public static Slime? BuildSlime(SLIME_TYPE slimeType) => QuentaResources.OnCellObject(OnCellObjectType.Slime, $"{slimeType}")?.Need<Slime>();

    public void DoSpawnByMission()
    {
        MakeUpCellsFromSlimePattern();
        FillSlimePattern();
        ArrangeSlime();
        AskForNoMore();
    }

    /// <summary>Reads from the goals how many of each shape are wanted.</summary>
    public void MakeUpCellsFromSlimePattern()
    {
        foreach (var goal in Goals)
        {
            if (SlimeTypeHelper.OfGoal(goal.GoalType) is { } type) _slimeInfoList.Add(new SlimeInfo(type, goal.GoalCount));
        }
    }

    /// <summary>Chooses the cells of every slime. What travels or holds no bubbles can't bear one.</summary>
    public void FillSlimePattern()
    {
        var leaves = Game.Grid.GetCellList().FindAll(cell => cell.Type == Cell.CellType.NONE && cell.HasOnCellObject(OnCellObjectType.Leaf));
        leaves.Shuffle();
        foreach (var (type, places) in SlimeRoom.Lay(
            leaves.ConvertAll(cell => (cell.Pos3.x, cell.Pos3.z)), _slimeInfoList.Select(info => (info.SlimeType, info.SlimeCount))))
        {
            _slimeArrangeInfoList.Add(new SlimeArrangeInfo(type, places.ConvertAll(place => Game.Grid.GetCell(new Pos3(place.X, -place.X - place.Z, place.Z))!)));
        }
    }

    public void ArrangeSlime()
    {
        foreach (var (type, cells) in _slimeArrangeInfoList)
        {
            if (BuildSlime(type) is not { } slime) continue;
            foreach (var cell in cells) slime.AddParent(cell);
        }
    }

    /// <summary>A stage that asked for slimes without a place could never be won.</summary>
    private void AskForNoMore()
    {
        var (asked, laid) = (Goals.Sum(goal => (long)goal.GoalCount), _slimeArrangeInfoList.Count);
        if (asked <= laid) return;
        Debug.LogError(StageManager.GetStageApi(), $"asks for {asked} slimes, but its leaves have room for {laid}. It is won with those.");
        foreach (var goal in Goals)
            goal.GoalCount = _slimeArrangeInfoList.Count(slime => slime.SlimeType == SlimeTypeHelper.OfGoal(goal.GoalType));
        Game.StageClear.GetChecker(SlimeTypeHelper.Goal)?.Goal = laid;
    }

    public readonly record struct SlimeInfo(SLIME_TYPE SlimeType, int SlimeCount);

    public readonly record struct SlimeArrangeInfo(SLIME_TYPE SlimeType, List<Cell> SlimeCellGroupList);
}
