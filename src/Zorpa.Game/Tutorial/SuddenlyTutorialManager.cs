using static Zorpa.TutorialData;

namespace Zorpa;

/// <summary>Explains what turns up in the town for the first time, each thing once.</summary>
public sealed partial class SuddenlyTutorialManager : SingletonSceneObject<SuddenlyTutorialManager>, ITutorialManager
{
    private readonly TutorialExecuter _executer = new();
    private TutorialData? _currentTutorial;
    private bool _isBusy;

    public static bool IsBusy => Home.SuddenlyTutorial is { _isBusy: true };

    /// <summary>One of its steps waits for the player.</summary>
    public bool IsProcessing => _executer.IsProcessing;

    public void CheckAndStartTutorialOnDecoEditOpen() => StartAfterFirstDeco(HOME_SUDDENLY_TUTO_DECO_MENU_OPEN);

    public void CheckAndStartTutorialOnDecoMissionStart() => StartAfterFirstDeco(HOME_SUDDENLY_TUTO_DECO_MISSION_START);

    /// <summary>The player has seen how fond the visitors can become.</summary>
    public void CheckAndStartTutorialOnFriendNessMissionStart() => StartAfterFirstDeco(HOME_SUDDENLY_TUTO_DECO_FRIENDNESS_START);

    public void CheckAndStartTutorialOnStoryMissionStart() => StartAfterFirstDeco(HOME_SUDDENLY_TUTO_STORY_MISSION_START);

    public void CheckAndStartTutorialOnCharMissionStart()
    {
        if (CharMissionStartTutorialComponent.MissionChar.Exists()) CheckAndStart(HOME_SUDDENLY_TUTO_CHAR_MISSION_START);
    }

    public void CheckAndStartTutorialOnAlbumEntrance() => CheckAndStart(HOME_SUDDENLY_TUTO_ALBUM_INTRODUCE_ON_ALBUM);

    public void CheckAndStartTutorialOnCharMenuEntrance() => CheckAndStart(HOME_SUDDENLY_TUTO_CHAR_MENU_INTRODUCE_ON_MENU);

    /// <summary>Unless the player knows it, or something else is being explained.</summary>
    public void CheckAndStart(int tutorialId)
    {
        if (_currentTutorial is not null || IsSuddenlyCompleted(tutorialId)) return;
        _currentTutorial = MasterData.GetTutorial(tutorialId);
        SetNextTutorial();
    }

    /// <summary>Begins the lesson that was asked for. One that can't be taken now comes another time.</summary>
    public void SetNextTutorial()
    {
        if (_currentTutorial is not { } next) return;
        _executer.SetTutorialInfo(this, HomeTutorialManager.IsBusy ? null : QuentaResources.Tutorial($"Home{next.Id}"));
        if (!_executer.IsReady())
        {
            _currentTutorial = null;
            return;
        }
        _isBusy = true;
        _executer.DoComponentInitActions();
        Run(_executer.TakeAllSteps());
    }

    public void OnTutorialComplete(int tutorialId)
    {
        SetClearTutorial(tutorialId);
        GiveBack();
    }

    public void OnTutorialBreak() => GiveBack();

    /// <summary>The player does what the step explains.</summary>
    public void GoNextPhase() => _executer.GoNextPhase();

    /// <summary>The player has failed, and tries again.</summary>
    public void GoPrevPhase() => _executer.GoPrevPhase();

    /// <summary>The player has done what the step waits for.</summary>
    public void ProcessTutorialExternal() => _executer.ProcessTutorialExternal();

    /// <summary>Something is more urgent: the connection is lost, for example.</summary>
    public void HideView() => _executer.HideView();

    private void StartAfterFirstDeco(int tutorialId)
    {
        if (IsDecoTutorialCompleted()) CheckAndStart(tutorialId);
    }

    private void GiveBack() => (_isBusy, _currentTutorial) = (false, null);
}
