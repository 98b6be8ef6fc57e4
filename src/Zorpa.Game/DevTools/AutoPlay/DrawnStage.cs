using PB.Enum;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa;

/// <summary>Main stages as they are drawn in content/stages, for those who play them without a server.</summary>
public static class DrawnStage
{
    /// <summary>Makes it the current stage, with its map where the game looks for one when nobody has signed in.</summary>
    public static void Choose(int number)
    {
        if (!MasterData.AllDataLoaded())
        {
            Localizator.PreInit();
            MasterData.Initialize();
        }
        var stage = Stage.Read(PBStageType.Main, number, Host.Current.Assets.Load<string>($"stages/main/{number}"));
        StageManager.SetStageInfo(number);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = stage.Balance };
        StageManager.BalanceInfo.StageGoalList.AddRange(
            stage.Goals.Select(goal => new PBStageGoal { GoalType = goal.Key, GoalCount = goal.Value }));
        QuentaResources.SaveNonAssetFile(
            $"{ServerAPI.LOCAL_DATA_ROOT}{ServerAPI.STAGE_RAWDATA}",
            ObjectMapper.Write(new PBGetStageResponse { MapRawData = StageMap.Write(stage) }));
    }
}
