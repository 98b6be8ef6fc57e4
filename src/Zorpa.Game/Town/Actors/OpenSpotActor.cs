/*
 * Marks a SpotActor's free place and lets the player hold it to choose a decoration. The spot
 * calls Init with itself, then may run PlayCinematic for a place that has just opened, or
 * PlayTutorialCinematic alone when it asks again. Both end in WaitForTap. Select closes the dark
 * and the title and opens the editor for the spot's type. Touch, light and balloon flags decide
 * whether it can be held and what light may show.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>The sign of a free place. Who holds it chooses what will stand there.</summary>
public sealed class OpenSpotActor : HeldActor, IHighlight
{
    private const string APPEAR_ANIM = "Appear";

    [Authored] private SceneObject _balloonObject = null!;

    /// <summary>What kind of thing belongs here.</summary>
    [Authored] private Image _spotTypeSprite = null!;

    private bool _ignoreTouchEvent;
    private bool _isHighlighted = true;

    /// <summary>The town has put all balloons away, and light alone doesn't bring them back.</summary>
    private bool _balloonLock;

    public enum CinematicState { NONE, APPEAR, WAIT_FOR_TAP }

    /// <summary>How far the film of the place that opens has come. Only one plays at a time.</summary>
    public static CinematicState AnimState
    {
        get => TownGates.Current.OpenSpotState;
        private set => TownGates.Current.OpenSpotState = value;
    }

    protected override bool CanBeHeld => !_ignoreTouchEvent && _isHighlighted && TownGates.Current.CanHold(this);

    protected override Vector3 HoldPosition => Transform.Position;

    public void Init(SpotActor spotActor)
    {
        // Inactive objects are searched too, because Active is only called further down.
        _animator = Object.Find<Animator>(withInactive: true);
        Spot = spotActor;
        Active();
        if (MasterData.GetSpotType(spotActor.SpotType) is { } type) _spotTypeSprite.Sprite = QuentaResources.TextBalloonSprite(type.ResourceId);
    }

    public override IEnumerator Appear()
    {
        Active();
        Home.Characters?.OnSpotOpenCompleted(Spot!.Object.FindAll<CongratulateSpot>());
        yield return Perform(APPEAR_ANIM);
    }

    /// <summary>It opens, and asks the player to hold it.</summary>
    public override IEnumerator PlayCinematic()
    {
        _ignoreTouchEvent = true;
        AnimState = CinematicState.APPEAR;
        try
        {
            SoundManager.PlaySfx("deco_awesome");
            SoundManager.PlaySfx("ui_openspot");
            yield return Run(Appear());
            if (!HomeTutorialManager.IsBusy) UIManager.ShowUI<HomeSpotOpenTitle>();
            yield return Run(PlayTutorialCinematic());
        }
        finally
        {
            // Needed when Appear fails: the waiting film then never runs, and the sign would stay
            // deaf to touch with its state at APPEAR.
            _ignoreTouchEvent = false;
            AnimState = CinematicState.NONE;
            UIManager.CloseUI<HomeSpotOpenTitle>();
        }
    }

    /// <summary>The town lies in the dark until the player holds the place.</summary>
    public IEnumerator PlayTutorialCinematic()
    {
        // Must be cleared before the wait, since CanBeHeld is false while it is set and the hold
        // that is asked for could not begin.
        _ignoreTouchEvent = false;
        UIManager.ShowUI<HomeDimmed>();
        AnimState = CinematicState.WAIT_FOR_TAP;
        try
        {
            yield return Run(WaitForTap());
        }
        finally
        {
            AnimState = CinematicState.NONE;
            UIManager.CloseUI<HomeDimmed>();
        }
    }

    public IEnumerator WaitForTap()
    {
        TownGates.Current.Awaited = this;
        while (IsAwaited) yield return null;
    }

    public void ShowBalloon()
    {
        _balloonLock = false;
        _balloonObject.IsActive = true;
    }

    public void HideBalloon()
    {
        _balloonLock = true;
        _balloonObject.IsActive = false;
    }

    /// <summary>
    /// The target doesn't matter here: each sign that is told of the light shows its balloon,
    /// unless that is locked.
    /// </summary>
    public void HighlightOn(string targetId) => Show(isLit: true);

    public void HighlightOff() => Show(isLit: false);

    public void HighlightEnd() => Show(isLit: true);

    protected override void OnClick()
    {
        if (TownGates.AreThingsAwake) base.OnClick();
    }

    protected override void OnHoldBegins() => HideBalloon();

    protected override void Select()
    {
        UIManager.CloseUI<HomeDimmed>();
        UIManager.CloseUI<HomeSpotOpenTitle>();
        base.Select();
        UIManager.ShowUI<HomeDecoEdit>()?.SetSpotType(Spot!.SpotType, Spot.Id, "");
    }

    /// <summary>
    /// Until the decoration lesson is completed, the balloon hidden when the hold began stays away
    /// and locked, so later light doesn't bring it back.
    /// </summary>
    protected override void OnTouchUp()
    {
        base.OnTouchUp();
        if (TutorialData.IsDecoTutorialCompleted()) ShowBalloon();
    }

    /// <summary>
    /// The light is remembered even under the lock. After HideBalloon, HighlightEnd leaves the
    /// balloon hidden but sets _isHighlighted, so the sign can be held again.
    /// </summary>
    private void Show(bool isLit)
    {
        if (!_balloonLock) _balloonObject.IsActive = isLit;
        _isHighlighted = isLit;
    }
}
