using System.Numerics;

namespace Zorpa;

// What comes to its mind when it is tapped, and while it strolls.
public sealed partial class HomeCharacter
{
    /// <summary>What a balloon covers, in halves of the height that the camera sees.</summary>
    private static readonly Vector2 BalloonShare = new(0.66f, 0.25f);

    private int _currentTouchActionNo;
    private int _currentMoveActionNo;
    private bool _currentPhotoHint;
    private string _currentMovePhotoId = "";

    private static bool RandomMoveAction => Host.Current.Random.NextSingle() < Home.Characters!.MoveInteractionRate;

    /// <summary>Its balloon would cover what somebody else says.</summary>
    private bool WouldInterrupt
    {
        get
        {
            var room = BalloonShare * HomeCamera.MainCamera!.Size;
            return Others.Any(other => other.IsActiveSpeechBalloon && Vector2.Abs(other.Place - Place) is var gap && gap.X < room.X && gap.Y < room.Y);
        }
    }

    /// <summary>Nothing when it has nothing to say.</summary>
    public void StartTouchAction()
    {
        if (AnyAction(CharacterActionType.TOUCH) is { } action) StartTouchAction(action.No);
    }

    public void StartTouchAction(int no)
    {
        _currentTouchActionNo = no;
        ChangeFsmState(FsmState.TOUCH_INTERACTION);
    }

    /// <summary>Who has a mission speaks of that.</summary>
    public TouchInteractionInfo? GetCurrentTouchAction()
    {
        if (HasDecoMission) return MasterData.GetMissionDecoTouch(_decoMissionTouchNo) is { } wish ? new(wish) : null;
        if (!HasCharacterMission) return MasterData.GetCharacterAction(_currentTouchActionNo) is { } action ? new(action) : null;
        return MasterData.GetMissionCharacterSpeech(_characterMissionSpeechNo)
            .FirstOrDefault(line => line.DialogueType == MissionSpeechDialogueType.TAP) is { } hint ? new(hint) : null;
    }

    /// <summary>It has walked somewhere: something may come to its mind, unless many are talking already, or somebody near by.</summary>
    public void StartMoveAction()
    {
        if (!RandomMoveAction || HasMission) return;
        var manager = Home.Characters!;
        if (manager.GetActiveSpeechBalloonCount() >= manager.MaxSpeechBalloonCount || WouldInterrupt) return;
        if (manager.TakePhotoHint() is { } photo)
        {
            (_currentPhotoHint, _currentMovePhotoId) = (true, photo);
            ChangeFsmState(FsmState.MOVE_INTERACTION);
        }
        else if (AnyAction(CharacterActionType.MOVE) is { } action) StartMoveAction(action.No);
    }

    public void StartMoveAction(int no)
    {
        (_currentPhotoHint, _currentMoveActionNo) = (false, no);
        ChangeFsmState(FsmState.MOVE_INTERACTION);
    }

    /// <summary>What comes to its mind is a photo that the player lacks.</summary>
    public bool GetCurrentIsPhotoHint() => _currentPhotoHint;

    public PhotoHintData? GetCurrentMovePhotoHint() => MasterData.GetPhotoHint(_currentMovePhotoId);

    public CharacterActionData? GetCurrentMoveAction() => MasterData.GetCharacterAction(_currentMoveActionNo);

    /// <summary>What the player lacks of the set that comes next.</summary>
    public static List<string> GetHintPhotosIds()
    {
        var inventory = AppDirector.Player!.Inventory;
        return [.. MasterData.GetPhotosFromSetNo(GetLastPhotoSetNo()).Select(photo => photo.Id).Where(id => !inventory.HasPhoto(id))];
    }

    /// <summary>The first open set with a gap; -1 when there is none.</summary>
    public static int GetLastPhotoSetNo()
    {
        var inventory = AppDirector.Player!.Inventory;
        return MasterData.GetPhotoSetsFromMaxStageNo(StageManager.GetNextMainStageNo())
            .OrderBy(set => set.StageNoMin)
            .FirstOrDefault(set => MasterData.GetPhotosFromSetNo(set.No).Any(photo => !inventory.HasPhoto(photo.Id)))?.No ?? -1;
    }

    private CharacterActionData? AnyAction(CharacterActionType type) =>
        MasterData.GetCharacterActionsFromTypeAndCharId(type, CharacterId) is { Count: > 0 } actions ? actions.GetRandomItem() : null;

    /// <summary>Words, and the clip that goes with them.</summary>
    public sealed record TouchInteractionInfo(string SpeechKey, string MotionName)
    {
        public TouchInteractionInfo(CharacterActionData action) : this(action.SpeechKey, action.MotionName) { }

        public TouchInteractionInfo(MissionDecoTouchData wish) : this(wish.SpeechKey, wish.MotionName) { }

        public TouchInteractionInfo(MissionCharacterSpeechData line) : this(line.SpeechKey, line.MotionName) { }
    }
}
