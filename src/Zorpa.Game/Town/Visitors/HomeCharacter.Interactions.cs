using System.Collections;
using System.Numerics;

namespace Zorpa;

// The player does what it asks for, and meanwhile the town is all its own.
public sealed partial class HomeCharacter
{
    private const float CHARACTER_INTERACTION_MAX_DIST = 2;
    private const float CHARACTER_INTERACTION_DETECT_DIST = 1.8f;
    private const float TALK_DISTANCE = 1.4f;
    private const float MISSION_CAMERA_FOCUS_TIME = 0.5f;
    private const float MISSION_CAMERA_FOCUS_ZOOM = 4.5f;

    private Routine? _interaction;

    /// <summary>What there is to see when the server has heard of it.</summary>
    private IEnumerator? _thanks;

    private string _contactDecoId = "";

    /// <summary>The conversation of which it is one side.</summary>
    private int _speechNo;

    /// <summary>It began the conversation.</summary>
    public bool IsSpeechFrom { get; private set; }

    private bool IsTalking => _fsm is
    {
        IsActive: true,
        CurrentState: FsmState.DECO_INTERACTION or FsmState.CHARACTER_INTERACTION or FsmState.STORY_INTERACTION,
    };

    /// <summary>It was dropped on a decoration.</summary>
    public void StartDecoMissionSpeech(string decoId)
    {
        if (HomeTownManager.GetActor<DecoActor>(decoId) is not { IsClosed: false } deco || deco.SpotType != CurrentDecoMission?.SpotType) return;
        _navAgent!.StandBefore(deco.Transform.Position.AsVector2());
        BeginInteraction();
        _contactDecoId = decoId;
        ChangeFsmState(FsmState.DECO_INTERACTION);
        FocusBetween(deco.FocusPoint ?? deco.Object);
        UIManager.ShowUI<HomeInteractionGuide>();
    }

    /// <summary>It was dropped somewhere: perhaps beside somebody.</summary>
    public void StartCharacterMissionSpeech()
    {
        if (Partners().MinBy(GetDistance) is var target && target.Exists())
        {
            // Back on the ground it may be further away.
            var before = GetDistance(target);
            DragToMovable();
            if (GetDistance(target) <= CHARACTER_INTERACTION_MAX_DIST)
            {
                TalkTo(target);
                return;
            }
            if (before <= CHARACTER_INTERACTION_MAX_DIST) target.OnCharacterMissionFailed();
        }
        if (Lesson?.IsCharMissionTutorial() is true) Lesson.GoPrevPhase();
    }

    public void StartStoryMissionSpeech()
    {
        if (Lesson?.IsStoryMissionTutorial() is true) Lesson.ProcessTutorialExternal();
        BeginInteraction();
        Home.Camera?.PushState();
        SoundManager.PlaySfx("event_story_zoom_in");
        Home.Camera?.FocusToActor(this, MISSION_CAMERA_FOCUS_TIME, MISSION_CAMERA_FOCUS_ZOOM);
        ChangeFsmState(FsmState.STORY_INTERACTION);
        UIManager.CloseUI<HomeBtnMenu>();
        UIManager.CloseUI<HomeBtnStage>();
        // The answers lie in its place, until there are hearts to be won.
        UIManager.CloseUI<HomeHeartButton>();
        UIManager.ShowUI<HomeStoryChoice>()?.SetData(this, _currentMission!.MissionNo);
    }

    public void StartStoryRewardSpeech() => Home.Characters!.ClearStoryReward(_currentMission!, CharacterId);

    public MissionDecoResultData? GetMissionDecoResult() => MasterData.GetRandomMissionDecoResult(_contactDecoId);

    public IReadOnlyList<MissionCharacterSpeechData> GetMissionCharacterSpeeches() =>
        [.. MasterData.GetMissionCharacterSpeech(_speechNo).Where(line => line.DialogueType == MissionSpeechDialogueType.RESULT)];

    public void EndDecoInteraction() => Home.Characters!.ClearDecoMission(_currentMission!, CharacterId, _contactDecoId);

    public void EndCharacterInteraction() =>
        Home.Characters!.ClearCharacterMission(_currentMission!, CharacterId, _contactCharacter!.CharacterId);

    /// <summary>Nothing when the visitor has gone in the middle of its story.</summary>
    public void EndStoryInteraction(MissionStorySpeechData answer)
    {
        if (IsTalking) Home.Characters!.ClearStoryMission(_currentMission!, CharacterId, answer.IsCheck);
    }

    /// <summary>The town is everybody's again. It keeps what it asks for, unless it has it by now.</summary>
    public void EndInteraction() => _interaction?.Stop();

    /// <summary>Somebody wanted to talk to it, but stands too far away.</summary>
    private void OnCharacterMissionFailed() =>
        ShowSpeech(Localizator.ToLocalString("#ui_mission_move"), Home.Characters!.CharacterInteractionTime);

    private void TalkTo(HomeCharacter target)
    {
        if (Lesson?.IsCharMissionTutorial() is true)
        {
            ForceStartFSM();
            target.ForceStartFSM();
            Lesson.ProcessTutorialExternal();
        }
        _navAgent!.StandBeside(target._navAgent!, TALK_DISTANCE);
        BeginInteraction(target);
        Converse(target, _characterMissionSpeechNo, isFrom: true);
        target.Converse(this, _characterMissionSpeechNo, isFrom: false);
        FocusBetween(target.Object);
        UIManager.ShowUI<HomeInteractionGuide>();
    }

    private void Converse(HomeCharacter other, int speechNo, bool isFrom)
    {
        (_contactCharacter, _speechNo, IsSpeechFrom) = (other, speechNo, isFrom);
        HideBalloons();
        ChangeFsmState(FsmState.CHARACTER_INTERACTION);
    }

    private void FocusBetween(SceneObject other)
    {
        Home.Camera?.PushState();
        var middle = (Transform.Position + other.Transform.Position) / 2;
        Home.Camera?.FocusToPosition(middle with { Z = 0 }, MISSION_CAMERA_FOCUS_TIME, MISSION_CAMERA_FOCUS_ZOOM);
    }

    private void BeginInteraction(HomeCharacter? partner = null) => _interaction = Run(Interact(partner));

    /// <summary>
    /// Lasts as long as they talk or give thanks. However it ends, by an answer, a refusal, an error or because somebody is
    /// hidden, the others come back, and the player has the town again.
    /// </summary>
    private IEnumerator Interact(HomeCharacter? partner)
    {
        var (gates, town, isStory) = (TownGates.Current, Home.Characters!, HasStoryMission);
        string[] present = partner.Exists() ? [CharacterId, partner.CharacterId] : [CharacterId];
        (gates.IsMissionBusy, gates.IsLineSkipped) = (true, false);
        var shut = isStory ? gates.Shut() : null;
        try
        {
            UIManager.HideSideButtons();
            HomeTownManager.SetActiveOpenSpotBalloon(false);
            town.HideCharacterExcept(present);
            yield return Wait.Until(() => _thanks is not null || !IsTalking || isStory && !UIManager.IsActivated<HomeStoryChoice>());
            yield return _thanks;
        }
        finally
        {
            _thanks = null;
            gates.IsMissionBusy = false;
            shut?.Dispose();
            UIManager.CloseUI<HomeInteractionGuide>();
            UIManager.CloseUI<HomeStoryChoice>();
            if (town.Exists()) GiveTownBack();
        }

        void GiveTownBack()
        {
            UIManager.ShowSideButtons();
            HomeTownManager.HideDecoBalloons();
            HomeTownManager.SetActiveOpenSpotBalloon(true);
            if (isStory)
            {
                UIManager.ShowUI<HomeBtnMenu>();
                UIManager.ShowUI<HomeBtnStage>();
                UIManager.ShowUI<HomeHeartButton>();
            }
            SoundManager.PlaySfx("event_story_zoom_out");
            Home.Camera?.PopState();
            if (partner is { IsTalking: true }) partner.GoOn();
            // Whoever hid it sees to the others, too.
            if (!Object.IsActive) return;
            if (partner.Exists()) town.ReplaceCharacterExcept(present);
            else town.ShowCharacterExcept(present);
            GoOn();
        }
    }

    /// <summary>Back to its own life.</summary>
    private void GoOn()
    {
        HideBalloons();
        if (!Object.IsActive) return;
        StopFsm();
        StartFsm();
        ShowMissionEmotion();
    }
}
