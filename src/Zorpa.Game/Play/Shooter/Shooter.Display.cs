/*
 * Finds the screen objects that show the ball count and switches between the normal count, the red
 * one and the unlimited sign. BuildShooterUI has to come first, because ReadyNextBallHolder
 * searches the screens it opened, and ReadyEffect then connects the counter to the label found
 * there. Screen objects may be null and are passed over, so the count itself goes on without a
 * display. The rest reacts to play: warnings, bought balls being counted up and balls taken away.
 */
namespace Zorpa;

// The plate with the count and the next ball, and what happens around it. Without screens the shooter plays all the same.
public partial class Shooter
{
    private const float BlinkStart = 0.066f;
    private const float BlinkEnd = 0.166f;
    private const float WarningTime = 1.7f;
    private const float DecreaseTime = 0.8f;

    private SceneObject? _ingameBubbleArea;
    private SceneObject? _ingameBubbleCount;
    private SceneObject? _ingameBubbleSubtraction;
    private SceneObject? _ingameWarningEffect;
    private SceneObject? _ballCountObj;
    private SceneObject? _impedenceBallCountObj;
    private SceneObject? _infinityBall;

    /// <summary>Where the plate wants the next ball.</summary>
    private SceneObject? _nextBubblePlace;

    private Animator? _countWarningEffect;
    private Animator? _bubbleMinusCountEffect;
    private Animator? _impedenceBallCountAnimator;
    private Text? _ballText;
    private Text? _ballImpedenceText;
    private Text? _impedenceGloveText;

    /// <summary>
    /// True at 5 balls or fewer, since 6 are asked for. A shooter whose HasBalls is always true
    /// never gets here.
    /// </summary>
    private bool IsFewLeft => !HasBalls(WARNING_BALL_COUNT + 1);

    public virtual void HideWarning()
    {
        Show(_ingameWarningEffect, false);
        _countWarningEffect?.Play("Default");
    }

    /// <summary>Balls are taken away.</summary>
    public void PlayDecreaseBallCountAnim()
    {
        ShowFor(_ingameBubbleSubtraction, DecreaseTime);
        _bubbleMinusCountEffect?.Play("Default");
    }

    /// <summary>Opens the screens around the shooter, and makes those that come later.</summary>
    protected virtual void BuildShooterUI()
    {
        // The screen fields stay null from here on, and the later steps have to bear that.
        if (!UIManager.HasInstance) return;
        if (StageManager.Kind.ShowsRecord) UIManager.ShowUI<InGameSolvaneRecord>();
        _ingameBubbleArea = UIManager.ShowUI<InGameBubbleArea>()?.Object;
        _ingameBubbleCount = UIManager.ShowUI<InGameBubbleCount>()?.Object;
        _ingameBubbleSubtraction = UIManager.PreAddUI<InGameBubbleSubtraction>().Object;
        _ingameWarningEffect = UIManager.PreAddUI<InGameBubbleImpendence>().Object;
    }

    /// <summary>Finds what shows the count, and the next ball's place.</summary>
    protected virtual void ReadyNextBallHolder()
    {
        // The one object that can't be missing: the next ball is attached to it even without
        // screens. It belongs to the shooter's own object, while _nextBubblePlace belongs to the
        // plate.
        _nextBubbleHolder = Object.FindRecursively("NextBubbleHolder") ?? throw new InvalidOperationException(
            $"{Object.Path} has no place for the next ball; add an object NextBubbleHolder to its template.");
        _nextBubblePlace = _ingameBubbleArea.FindRecursively("NextBubbleHolderPosition");
        _ballCountObj = _ingameBubbleArea.FindRecursively("BallCount");
        _ballText = _ballCountObj?.Find<Text>(withInactive: true);
        _impedenceBallCountObj = _ingameBubbleArea.FindRecursively("BallCountImpendence");
        _impedenceBallCountAnimator = _impedenceBallCountObj?.Find<Animator>(withInactive: true);
        _ballImpedenceText = _impedenceBallCountObj?.Find<Text>(withInactive: true);
        _impedenceGloveText = _ingameWarningEffect.FindRecursively("Glove")?.Find<Text>(withInactive: true);
        _infinityBall = _ingameBubbleArea.FindRecursively("Ball Unlimited");
    }

    protected virtual void ReadyEffect()
    {
        _countWarningEffect = _ingameBubbleArea?.Find<Animator>(withInactive: true);
        _bubbleMinusCountEffect = _ingameBubbleSubtraction?.Find<Animator>(withInactive: true);
        Show(_ingameBubbleCount?.Find<Animator>(withInactive: true)?.Object, false);
        // Without a counter on the plate a plain one is added to the shooter, so _ballCount is set
        // either way and counting needs no null checks.
        _ballCount = _ingameBubbleArea?.Find<BaseBallCount>(withInactive: true) ?? Object.Add<BaseBallCount>();
        _ballCount.SetTextComponent(_ballText);
    }

    protected virtual void InitCountObj()
    {
        Show(_ballCountObj, true);
        Show(_infinityBall, false);
    }

    protected void ShowUnlimited()
    {
        Show(_ballCountObj, false);
        Show(_infinityBall, true);
    }

    protected static void Show(SceneObject? thing, bool isSeen) => thing?.IsActive = isSeen;

    private static void ShowFor(SceneObject? screen, float seconds)
    {
        Show(screen, true);
        screen?.Get<BaseUI>()?.CloseAfter(seconds);
    }

    /// <summary>The plate stands at the window's edge, wherever that is.</summary>
    private void FollowPlate()
    {
        // Only the position is copied; the holder stays a child of its own parent, and the ball
        // attached to it moves along.
        if (_nextBubblePlace.Exists()) _nextBubbleHolder.Transform.Position = _nextBubblePlace.Transform.Position;
    }

    private void HideCount()
    {
        Show(_ballCountObj, false);
        Show(_impedenceBallCountObj, false);
        Show(_infinityBall, false);
    }

    /// <summary>The last balls are counted in red.</summary>
    private void ShowCount() => ShowCount(isAlarm: IsFewLeft);

    /// <summary>
    /// Just one of the two labels is on show, and the counter must write to that one, so all three
    /// lines belong together. At 5 balls it is the red label, at 6 the normal one.
    /// </summary>
    private void ShowCount(bool isAlarm)
    {
        Show(_ballCountObj, !isAlarm);
        Show(_impedenceBallCountObj, isAlarm);
        _ballCount.SetTextComponent(isAlarm ? _ballImpedenceText : _ballText);
    }

    private void BeginCountUp(int count)
    {
        // While this is set TurnOnTouchIfAwaited does nothing, so the player can't shoot during
        // the count-up. OnCount clears it, and brings back the label hidden below.
        _isUpdatingCount = true;
        TurnOffTouch();
        // The glove starts at 5 at most: 10 bought balls show 5, and 3 show 3.
        ShowOnGlove(Math.Min(count, WARNING_BALL_COUNT));
        Show(_ballCountObj, false);
        Show(_impedenceBallCountObj, false);
    }

    private void ShowOnGlove(int number) => _impedenceGloveText?.Value = number.ToStaticString();

    private void StartWarning()
    {
        // The next ball blinks once, hidden for a tenth of a second between the two delays.
        Util.DelayedAction(() => Show(_nextBubble, false), BlinkStart);
        Util.DelayedAction(() => Show(_nextBubble, true), BlinkEnd);
        ShowOnGlove(WARNING_BALL_COUNT);
        ShowFor(_ingameWarningEffect, WarningTime);
        _countWarningEffect?.Play("Count");
        Pose(IN_IDLE_WARNING);
        SoundManager.PlaySfx("alert");
        // Has to come before the animation below, as it switches on the red label's object, in
        // which that animator was found.
        ShowCount();
        _impedenceBallCountAnimator?.Play("Appear");
    }
}
