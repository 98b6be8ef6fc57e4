using PB.Enum;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa;

/// <summary>Stages as they are drawn in content/stages, for those who play them without a server.</summary>
public static class DrawnStage
{
    /// <summary>What a drawing counts as that is no stage of the game: the first one after the tutorials.</summary>
    private const int AnyNumber = 3;

    public static bool Exists(string name) => Find(name) is not null;

    /// <summary>Makes it the current stage, with its map where the game looks for one when nobody has signed in.</summary>
    /// <param name="name">Such as "main/3".</param>
    public static void Choose(string name)
    {
        if (!MasterData.AllDataLoaded())
        {
            Localizator.PreInit();
            MasterData.Initialize();
        }
        var words = name.Split('/');
        var number = int.TryParse(words[^1], out var own) ? own : AnyNumber;
        var type = Enum.TryParse<PBStageType>(words[0], ignoreCase: true, out var known) ? known : PBStageType.Main;
        var stage = Stage.Read(type, number, Find(name) ?? throw new FileNotFoundException($"There is no stage \"{name}\" in content/stages."));
        StageManager.SetStageInfo(number, type);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = stage.Balance };
        StageManager.BalanceInfo.StageGoalList.AddRange(
            stage.Goals.Select(goal => new PBStageGoal { GoalType = goal.Key, GoalCount = goal.Value }));
        Server.SetLocalRequest(ServerAPI.STAGE_RAWDATA, new PBGetStageResponse { MapRawData = StageMap.Write(stage) });
    }

    private static string? Find(string name) => Host.Current.Assets.Find<string>($"stages/{name}");
}
