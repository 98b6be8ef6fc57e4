using PB.Enum;
using PB.Mission;

namespace Zorpa;

// What it asks of the player.
public sealed partial class HomeCharacter
{
    private PBUserMission? _currentMission;

    /// <summary>What it says about its wish, chosen once for each mission; -1 for nothing.</summary>
    private int _decoMissionTouchNo = -1;

    /// <summary>The conversation that it would like to have.</summary>
    private int _characterMissionSpeechNo = -1;

    /// <summary>It lights up, because somebody who wants its company hangs above it.</summary>
    private bool _onDragMission;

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
    public string CurrentCharacterMissionToCharGroupId => _currentMission switch
    {
        { ToCharGroupId: not "" } mission => mission.ToCharGroupId,
        { MissionType: PBMissionType.Character } mission => MasterData.GetMissionCharacter(mission.MissionNo)?.ToGroupId ?? "",
        _ => "",
    };

    /// <summary>Something new begins: a mission that waits can begin, too.</summary>
    public void OnStartFsmState() => CheckAndStartMission();

    public void CheckAndStartMission()
    {
        if (HasMission || EventManager.GetCurrentMissionOf(CharacterId) is not { } mission) return;
        _currentMission = mission;
        if (HasDecoMission) _decoMissionTouchNo = MasterData.GetRandomMissionDecoTouch(mission.MissionNo);
        if (HasCharacterMission)
            _characterMissionSpeechNo =
                MasterData.GetRandomMissionCharacterSpeechNo(mission.MissionNo, CharacterGroupId, CurrentCharacterMissionToCharGroupId);
        ShowMissionEmotion();
    }

    /// <summary>The visitor asks for nothing any more.</summary>
    public void EndMission()
    {
        _currentMission = null;
        HideBalloons();
    }

    /// <summary>Those whose company it wants, and hasn't had.</summary>
    public List<HomeCharacter> Partners() =>
        Home.Characters!.GetHomeCharactersFromGroupId(CharacterId, CurrentCharacterMissionToCharGroupId);

    /// <summary>Those who could keep it company show it when it hangs above them.</summary>
    public void OnDragCharMission() =>
        Home.Characters!.OnDragCharMission(Partners().FindAll(partner => GetDistance(partner) < CHARACTER_INTERACTION_DETECT_DIST));

    public void OnDragEnterCharMission()
    {
        if (_onDragMission) return;
        _onDragMission = true;
        _body.PlaySelect();
    }

    public void OnDragExitCharMission()
    {
        if (!_onDragMission) return;
        _onDragMission = false;
        _body.StopSelect();
    }
}
