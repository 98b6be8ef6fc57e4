using System.Numerics;

namespace Zorpa;

// A finger taps it, or rests on it until it is lifted. However the finger goes, the town's gate is open again.
public sealed partial class HomeCharacter
{
    private const float DragStartTime = 0.4f;

    private float _pressStartTime;

    /// <summary>The touch may still lift it.</summary>
    private bool _isPressed;

    /// <summary>The gates that it keeps shut while a finger is on it.</summary>
    private TownGates? _heldGates;

    private static SuddenlyTutorialManager? Lesson => Home.SuddenlyTutorial;

    private bool CanBeTouched => IsHomeCharacter && TownGates.Current.CanTouch(this);

    public override void EnableTouch() => _body.CurrentCollider.IsEnabled = true;

    public override void DisableTouch() => _body.CurrentCollider.IsEnabled = false;

    protected override void OnTouchDown()
    {
        if (!CanBeTouched) return;
        (_isPressed, _pressStartTime) = (true, (float)Host.Clock.GameTime);
        OnDragPressEnter();
    }

    protected override void OnPress(float pressedTime)
    {
        if (!_isPressed || !IsHomeCharacter || Lesson?.IsStoryMissionTutorial() is true) return;
        var progress = ((float)Host.Clock.GameTime - _pressStartTime) / DragStartTime;
        if (progress > 1)
        {
            _isPressed = false;
            OnDragStart();
        }
        else OnDragPress(progress);
    }

    protected override void OnDrag(Vector3 delta)
    {
        if (!IsDragIng) return;
        OnDragPress(1);
        Swing(delta.X);
        OnDragIng();
    }

    protected override void OnTouchUp() => LetGo(OnDragEnd);

    /// <summary>The finger has slipped off before it could lift, or the player has left the game: nobody meant anything.</summary>
    protected override void OnExit() => LetGo(PutDown);

    /// <summary>Hidden, given back or gone with its scene, it can't be in anybody's hand.</summary>
    protected override void OnDisabled() => OnExit();

    protected override void OnClick()
    {
        if (!CanBeTouched || IsDragLesson) return;
        if (HasStoryReward)
        {
            SoundManager.PlayButtonGlobalDefault();
            StartStoryRewardSpeech();
            return;
        }
        SoundManager.PlaySfx("ui_tap_character");
        if (HasStoryMission)
        {
            StartStoryMissionSpeech();
            return;
        }
        if (HasDecoMission || HasCharacterMission) UIManager.ShowUI<HomeHands>()?.StartMotion(this);
        StartTouchAction();
    }

    private void OnDragPressEnter()
    {
        _heldGates = TownGates.Current;
        _heldGates.HeldVisitor = this;
        ChangeFsmState(FsmState.DRAG);
    }

    private void LetGo(Action drop)
    {
        _isPressed = false;
        if (_heldGates is null) return;
        var place = Transform.Position;
        try
        {
            if (IsDragIng) drop();
        }
        finally
        {
            OnDragPressExit(place);
        }
    }

    /// <summary>What a drop has begun goes on.</summary>
    /// <param name="place">Where it was let go.</param>
    private void OnDragPressExit(Vector3 place)
    {
        if (_heldGates?.HeldVisitor == this) _heldGates.HeldVisitor = null;
        _heldGates = null;
        if (_fsm!.CurrentState == FsmState.DRAG) ChangeFsmState(FsmState.IDLE);
        Land(place);
    }
}
