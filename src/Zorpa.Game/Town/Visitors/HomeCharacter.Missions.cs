using PB.Enum;
using PB.Mission;

namespace Zorpa;

// What it asks of the player.
public sealed partial class HomeCharacter
{
    private PBUserMission? _currentMission;
    private readonly int _decoMissionTouchNo = -1;
    private readonly int _characterMissionSpeechNo = -1;

    /// <summary>While somebody in the town tells of a mission.</summary>
    public static bool IsMissionBusy
    {
        get => TownGates.Current.IsMissionBusy;
        set => TownGates.Current.IsMissionBusy = value;
    }

    public bool HasMission => _currentMission is not null;
    public bool HasDecoMission => _currentMission is { MissionType: PBMissionType.Deco };
    public bool HasCharacterMission => _currentMission is { MissionType: PBMissionType.Character };
    public bool HasStoryMission => _currentMission is { MissionType: PBMissionType.Story };
    public bool HasStoryReward => _currentMission is { MissionType: PBMissionType.StoryRemain };

    public MissionDecoData? CurrentDecoMission => HasDecoMission ? MasterData.GetMissionDeco(_currentMission!.MissionNo) : null;

    /// <summary>Whose company it wants.</summary>
    public string CurrentCharacterMissionToCharGroupId => "";

    /// <summary>It began the conversation.</summary>
    public bool IsSpeechFrom => false;

    /// <summary>Something new begins: a mission that waits can begin, too.</summary>
    public void OnStartFsmState() => CheckAndStartMission();

    public void CheckAndStartMission() { }

    /// <summary>It asks for nothing any more.</summary>
    public void EndMission() => _currentMission = null;

    /// <summary>Those who could keep it company show it when it hangs above them.</summary>
    public void OnDragCharMission() { }

    public void OnDragEnterCharMission() { }

    public void OnDragExitCharMission() { }

    /// <summary>It was dropped on a decoration.</summary>
    public void StartDecoMissionSpeech(string decoId) { }

    /// <summary>It was dropped somewhere: perhaps beside somebody.</summary>
    public void StartCharacterMissionSpeech() { }

    public void StartStoryMissionSpeech() { }

    public void StartStoryRewardSpeech() { }

    public MissionDecoResultData? GetMissionDecoResult() => null;

    public IReadOnlyList<MissionCharacterSpeechData> GetMissionCharacterSpeeches() => [];

    public void EndDecoInteraction() { }

    public void EndCharacterInteraction() { }

    public void EndStoryInteraction(MissionStorySpeechData answer) { }

    public void OnTrueAnswer() { }

    public void OnFalseAnswer() { }
}
