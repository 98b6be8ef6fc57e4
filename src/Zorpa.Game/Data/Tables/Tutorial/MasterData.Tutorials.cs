namespace Zorpa;

public static partial class MasterData
{
    public static TutorialData? GetTutorial(int id) => Tables.TutorialData.GetData(id);

    public static IReadOnlyList<TutorialData> GetAllTutorials() => Tables.TutorialData.GetAllData();

    /// <summary>The next step that the player hasn't taken yet. What is about a stage long won is no news any more.</summary>
    public static TutorialData? GetRecentlyTodoTutorial()
    {
        var (last, stage) = (TutorialData.GetLastCompleteSequenceTutorialId(), AppDirector.Player?.NextMainStageNo ?? 0);
        return Tables.TutorialData
            .FindAll(tutorial => tutorial.IsSequence && tutorial.Id > last && (tutorial.StartStage == 0 || tutorial.StartStage >= stage))
            .MinBy(tutorial => tutorial.Id);
    }

    public static TutorialData? GetInGameStartTutorial(int stageNo) => GetStageTutorial(TutorialInvokeType.InGame, stageNo);

    public static TutorialData? GetInGameClearTutorial(int stageNo) => GetStageTutorial(TutorialInvokeType.InGameClear, stageNo);

    public static TutorialData? GetInGamePopupTutorial(int stageNo) => GetStageTutorial(TutorialInvokeType.InGamePopup, stageNo);

    /// <summary>The next sudden tutorial for a moment that the player hasn't seen yet.</summary>
    public static TutorialData? GetSuddenlyTutorialData(string startCondition) =>
        Tables.TutorialData.FindAll(tutorial =>
                tutorial.TutorialType == TutorialData.TYPE_SUDDENLY && tutorial.StartCondition == startCondition
                && !TutorialData.IsSuddenlyCompleted(tutorial.Id))
            .MinBy(tutorial => tutorial.Id);

    /// <summary>Any tip for somebody who has come this far.</summary>
    public static LoadingData? GetLoadingData(int stageNo, Func<LoadingData, bool>? isWanted = null) =>
        AnyOf(Tables.LoadingData.FindAll(tip =>
            (tip.IsBuildInData || tip.Stage_No_Min <= stageNo && stageNo <= tip.Stage_No_Max) && isWanted?.Invoke(tip) != false));

    private static TutorialData? GetStageTutorial(TutorialInvokeType type, int stageNo) =>
        Tables.TutorialData.GetAllData()
            .FirstOrDefault(tutorial => tutorial.InvokeType == type && tutorial.StartStage == stageNo);
}
