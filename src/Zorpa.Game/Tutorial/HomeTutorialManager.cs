using static Zorpa.TutorialData;

namespace Zorpa;

/// <summary>Leads through the town for the first time, one lesson after the other.</summary>
public sealed class HomeTutorialManager : SingletonSceneObject<HomeTutorialManager>, ITutorialManager
{
    private readonly TutorialExecuter _executer = new();

    /// <summary>Chosen, and maybe begun.</summary>
    private TutorialData? _currentTutorial;

    private bool _isBusy;

    /// <summary>A lesson runs, and the town keeps still.</summary>
    public static bool IsBusy => Home.Tutorial is { _isBusy: true };

    public int GetCurrentTutorialId() => _currentTutorial?.Id ?? 0;

    /// <summary>Prepares the lesson whose turn it is, if this is its time. It begins at the moment that it is about.</summary>
    public void SetNextTutorial()
    {
        if (_currentTutorial is not null || MasterData.GetRecentlyTodoTutorial() is not { InvokeType: TutorialInvokeType.Home } next) return;
        if (next.StartStage != 0 && next.StartStage != StageManager.GetNextMainStageNo()) return;
        if (next.PreTutorial != 0 && !IsSuddenlyCompleted(next.PreTutorial) && !IsSequenceTutorialCompleted(next.PreTutorial)) return;
        if (QuentaResources.Tutorial($"Home{next.Id}") is not { } lesson) return;
        _currentTutorial = next;
        _executer.SetTutorialInfo(this, lesson);
        _executer.DoComponentInitActions();
    }

    public void StartTutorialOnLoadHome() => FindAndStartTutorial(START_CONDITION_GAME_START);

    /// <summary>The lesson about the first place broke off some time ago. If it has been decorated all the same, the player knows how.</summary>
    public void StartTutorialOnFreeSpot()
    {
        if (_isBusy || GetCurrentTutorialId() != HOME_DECO_INSTALL_TUTO_ID) return;
        if (HomeTownManager.FirstFreeSpot.Exists()) StartTutorialOnOpenSpot();
        else if (HomeTownManager.IsDecorated) CompleteTutorialForce();
    }

    /// <summary>A place in the town has opened.</summary>
    public void StartTutorialOnOpenSpot() => FindAndStartTutorial(START_CONDITION_OPEN_SPOT);

    public void StartTutorialOnBuildHomeDeco() => FindAndStartTutorial(HOME_TUTO_DECO_ID);

    public void StartTutorialOnEditingHomeDeco() => FindAndStartTutorial(HOME_TUTO_ALBUM_ID);

    public void StartTutorialOnOpenEntryPopup() => FindAndStartTutorial(START_CONDITION_ENTRY_ENTER);

    /// <summary>Begins the prepared lesson if it is about this moment. A lesson can also be called by its number.</summary>
    public void FindAndStartTutorial(params IReadOnlyList<string> conditions)
    {
        if (_isBusy || SuddenlyTutorialManager.IsBusy || _currentTutorial is not { } next || IsSequenceTutorialCompleted(next.Id)) return;
        if (!conditions.Contains(next.StartCondition) && !conditions.Contains($"{next.Id}")) return;
        _isBusy = true;
        StartCurrentTutorial();
    }

    public void StartCurrentTutorial() => Run(_executer.TakeAllSteps());

    public void OnTutorialComplete(int tutorialId)
    {
        SetClearTutorial(tutorialId);
        GiveBack();
    }

    public void OnTutorialBreak() => GiveBack();

    /// <summary>The player knows the lesson already.</summary>
    public void CompleteTutorialForce()
    {
        StopRoutines();
        _executer.CompleteTutorial();
    }

    /// <summary>Something is more urgent: the connection is lost, for example.</summary>
    public void HideView() => _executer.HideView();

    private void GiveBack() => (_isBusy, _currentTutorial) = (false, null);
}
