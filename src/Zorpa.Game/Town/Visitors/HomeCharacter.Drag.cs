using System.Numerics;

namespace Zorpa;

// Carried through the town, and dropped: where it can stand, or where its mission wants it.
public sealed partial class HomeCharacter
{
    private const float DragZ = -40;
    private const float DragMinSide = 0.1f;

    /// <summary>From where it stands to the finger, when that lifted it.</summary>
    private Vector3 _pointDiff;

    /// <summary>By how much that has grown: in the hand it is larger, and hangs from where it was taken.</summary>
    private float _reach;

    private uint _footWalkSoundId;

    /// <summary>The town shows where its mission can be done. That ends with the drag, even if the mission is gone by then.</summary>
    private bool _isTownLit;

    /// <summary>Who is carried; empty when nobody is.</summary>
    public static string CurrentDragCharId => TownGates.Current.HeldVisitor is { IsDragIng: true } held ? held.CharacterId : "";

    public bool IsDragIng { get; private set; }

    protected override bool IsCarried => IsDragIng;

    /// <summary>Where the finger points in the town.</summary>
    private static Vector3 CameraWorldPoint => HomeCamera.MainCamera!.ScreenToWorld(Finger);

    /// <summary>The same as a share of the screen.</summary>
    private static Vector2 CameraViewportPoint => Finger / Host.Current.Display.Size;

    private static Vector2 Finger => Host.Current.Touches.Held[0].Screen;

    private static bool IsDragSide
    {
        get
        {
            var point = CameraViewportPoint;
            return MathF.Min(point.X, point.Y) < DragMinSide || MathF.Max(point.X, point.Y) > 1 - DragMinSide;
        }
    }

    /// <summary>A lesson shows how visitors are carried to their missions.</summary>
    private static bool IsDragLesson => Lesson is { } lesson && (lesson.IsCharMissionTutorial() || lesson.IsDecoMissionTutorial());

    private void OnDragStart()
    {
        IsDragIng = true;
        SoundManager.PlaySfx("deco_character_tap");
        SoundManager.PlaySfx("character_footstep", id =>
        {
            // Its bank may have come later than the drop.
            if (IsDragIng) _footWalkSoundId = id;
            else Host.Sounds.Stop(id);
        });
        SetDragPosition(Transform.Position);
        (_pointDiff, _reach) = ((CameraWorldPoint - Transform.Position) with { Z = 0 }, 1);
        if (_currentMission is not { } mission) return;
        if (!EventManager.ExistMissionOf(mission.Seq))
        {
            EndMission();
            return;
        }
        _isTownLit = true;
        Home.Characters!.LockBalloon();
        UIManager.HideSideButtons();
        if (HasCharacterMission) ShowPossiblePartners();
        if (HasDecoMission) ShowPossiblePlaces();
    }

    private void ShowPossiblePartners()
    {
        Highlight(Partners());
        if (IsDragLesson) Lesson!.GoNextPhase();
    }

    private void ShowPossiblePlaces()
    {
        var spots = HomeTownManager.GetActivatedSpotActors(CurrentDecoMission?.SpotType ?? "");
        Highlight(spots);
        foreach (var spot in spots) (spot.AttachedActor as DecoActor)?.ShowDecoBalloon();
        if (IsDragLesson) Lesson!.GoNextPhase();
    }

    private void Highlight(IEnumerable<MyTownActor> targets)
    {
        if (Lesson?.ActorHighlightDisable() is not true) HomeTownManager.HighlightActors([.. targets, this]);
    }

    /// <summary>At the edge of the screen the town comes along.</summary>
    private void OnDragIng()
    {
        var isLesson = Lesson?.IsCameraMoveBlock() is true;
        if (!isLesson && IsDragSide)
        {
            var way = (CameraViewportPoint - new Vector2(0.5f)) * Home.Characters!.CharacterSideDragSpeed;
            Home.Camera!.Move(new Vector3(way, 0), Home.Town!.AreaInteraction!.Bounds);
        }
        _reach = float.Lerp(_reach, CharacterBody.DragMaxSize, Rise);
        SetDragPosition(CameraWorldPoint - Vector3.Transform(_pointDiff * _reach, SwingRotation));
        if (isLesson) return;
        if (HasCharacterMission) OnDragCharMission();
        if (!HasDecoMission) return;
        var decoId = _navAgent!.PointIsDecoObstacle();
        if (GetWishedDeco(decoId) is { IsClosed: false } deco) deco.OnDragEnterDecoMission();
        HomeTownManager.OnDragExitExcept(decoId);
    }

    private void OnDragEnd()
    {
        SoundManager.PlaySfx("deco_character_drop");
        EndDrag();
        if (HasCharacterMission) DropBesideSomebody();
        else if (HasDecoMission) DropOnSomething(CurrentDecoMission?.SpotType ?? "");
        else DragToMovable();
    }

    /// <summary>Back onto the ground, whatever it was carried for.</summary>
    private void PutDown()
    {
        EndDrag();
        DragToMovable();
        if (IsDragLesson && Object.IsActiveInTree) Lesson!.GoPrevPhase();
    }

    /// <summary>The town looks as it did before.</summary>
    private void EndDrag()
    {
        IsDragIng = false;
        EndSwing();
        Host.Sounds.Stop(_footWalkSoundId);
        if (!_isTownLit) return;
        _isTownLit = false;
        UIManager.ShowSideButtons();
        Home.Characters?.UnlockBalloon();
        Home.Characters?.OnDragCharMission([]);
        HomeTownManager.OnDragExitExcept("");
        HomeTownManager.HideDecoBalloons();
        HomeTownManager.HighlightEnd();
    }

    /// <summary>Who finds nobody to talk to stays on the ground all the same.</summary>
    private void DropBesideSomebody()
    {
        if (Partners().Count == 0) DragToMovable();
        StartCharacterMissionSpeech();
    }

    private void DropOnSomething(string wishedType)
    {
        var (decoId, spotId) = (_navAgent!.PointIsDecoObstacle(), _navAgent.PointIsSpotObstacle());
        DragToMovable(decoId == "" && spotId == "" ? null : PolyMapType.Building);
        if (GetWishedDeco(decoId) is { IsClosed: false } deco)
        {
            if (IsDragLesson)
            {
                DecoMissionStartTutorialComponent.MissionChar?.ForceStartFSM();
                Lesson!.ProcessTutorialExternal();
            }
            StartDecoMissionSpeech(decoId);
            deco.ShowDecoBalloon();
        }
        else if (IsDragLesson) Lesson!.GoPrevPhase();
        else if (decoId == "" && HomeTownManager.GetActor<SpotActor>(spotId) is { } spot && spot.SpotType == wishedType) OfferDecoration(spot);
    }

    private void SetDragPosition(Vector3 place) => _navAgent!.PutInTheAir(place with { Z = DragZ });

    private DecoActor? GetWishedDeco(string decoId) =>
        HomeTownManager.GetActor<DecoActor>(decoId) is { } deco && deco.SpotType == CurrentDecoMission?.SpotType ? deco : null;

    private static void OfferDecoration(SpotActor spot)
    {
        var question = Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#deco_none",
            DialogueHash.DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, Localizator.ToLocalString("#ui_deco_msg_decorate"));
        Dialogue.Show<BaseDialogue>(question, () =>
        {
            UIManager.PushState();
            UIManager.CloseAll();
            UIManager.ShowUI<HomeDecoEdit>()?.SetSpotType(spot.SpotType, spot.Id, "");
        });
    }
}
