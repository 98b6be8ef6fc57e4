/*
 * Answers two questions about a stage: its balance together with its goals, and its map. Both go
 * through Find, which picks the stage by the type and number in the request.
 */
using System.Text;
using PB.Enum;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa.Backend;

/// <summary>Stages as they are handed to the game.</summary>
internal sealed class StageData(Stages stages)
{
    public PBGetStageBalanceResponse Balance(Player player, Ask ask)
    {
        var stage = Find(ask);
        var goals = stage.Goals.Select(goal => new PBStageGoal
        {
            StageNo = stage.Balance.StageNo,
            StageType = stage.Balance.StageType,
            GoalType = goal.Key,
            GoalCount = goal.Value,
        });
        return new PBGetStageBalanceResponse { StageBalance = stage.Balance, StageGoalList = { goals } };
    }

    /// <summary>A game that has this very map already gets no other.</summary>
    public PBGetStageResponse Map(Player player, Ask ask)
    {
        var map = StageMap.Write(Find(ask));
        var mark = Marks.Of(Encoding.UTF8.GetBytes(map));
        // The hash goes out either way. An empty map tells the game that the hash it sent still
        // matches, so only a differing one costs the whole text.
        return new PBGetStageResponse { Hash = mark, MapRawData = ask.Read<PBGetStageRequest>().Hash == mark ? "" : map };
    }

    private Stage Find(Ask ask) => stages.Get(StageTypes.Parse(ask.Text("type")), ask.Number("number"));
}
