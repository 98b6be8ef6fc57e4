/*
 * Runs the result of a won stage, from opening to being covered and uncovered by other screens.
 * OnShow resets the flags, shares OnPopUI to bring everything to the front, empties the counters
 * and lets ShowStage arrange the rest for the kind of stage. OnPushUI fades out the friend and the
 * listed objects, and OnPopUI brings them back. The button and reward code shares _isClickEnable,
 * which is false while a lesson or a present is still to come.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>The result of a stage that was won: a friend cheers, coins and stars are counted, and the ways on arrive.</summary>
[Bundleable("Ingame_ResultClear")]
public partial class StageClearPopup : BaseUI
{
    private const float ShowAnimTime = 0.2f;
    private const string ShowAnimName = "Default";
    private const string ExtraShowAnimName = "Default_Urzo";
    private const string CharacterIdleAnimName = "In_Idle_NoBall";
    private const string CharacterWinAnimName = "In_Win";

    /// <summary>Behind whatever opens over the result.</summary>
    private const float CoveredDepth = 200;

    private const float TutorialDepth = 3500;

    /// <summary>What would be seen beside the screen that covers the result.</summary>
    [Authored] private List<SceneObject> _hideObjs = [];

    [Authored] private SceneObject _normalBg = null!;
    [Authored] private SceneObject _extraBg = null!;
    [Authored] private SceneObject _friend = null!;
    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private Animator _buttonAnimator = null!;
    [Authored] private Animator _rewardAnimator = null!;

    /// <summary>
    /// Chosen by ShowWays and kept, so that OnPopUI and ShowButtonsAfterReward can play the same
    /// state again.
    /// </summary>
    private string _buttonState = "";

    public void DeactiveHideObjects()
    {
        SetActiveCharacter(false);
        foreach (var thing in _hideObjs) UIManager.FadeAway(thing);
    }

    public void SetActiveCharacter(bool isActive)
    {
        if (isActive) _friend.IsActive = true;
        else UIManager.FadeAway(_friend);
    }

    /// <summary>In front again, with everything that was earned.</summary>
    public void ShowEffect()
    {
        MoveTo(0);
        _rewardAnimator.Play(ShowAnimName);
    }

    public void HideEffect() => _rewardAnimator.Play("End");

    protected override void OnInit()
    {
        _nextButton.Clicked += OnClickNext;
        _goButton.Clicked += OnClickNext;
        // These three share a handler because StageManager.Kind, not the button, decides where the
        // player ends up.
        foreach (var button in new[] { _homeButton, _completeButton, _goStopButton }) button.Clicked += OnClickTown;
    }

    protected override void OnPushUI() => DeactiveHideObjects();

    protected override void OnPopUI()
    {
        SetActiveCharacter(true);
        _characterHolder.Play(CharacterWinAnimName);
        foreach (var thing in _hideObjs) thing.IsActive = true;
        // Who was away has forgotten how the buttons stood.
        _buttonAnimator.Play(_buttonState, at: 1);
        ShowEffect();
        UIManager.CloseUI<HomeTopBar>();
    }

    protected override void OnShow()
    {
        StageManager.Kind.OnResult();
        (_isClickEnable, _showAchievement, _showOvenReward) = (true, false, false);
        _characterHolder.ShowPlaying();
        _characterHolder.Play(CharacterIdleAnimName);
        // Comes before ShowStage because it plays the last button state and the plain reward
        // animation, which ShowStage's choices then replace.
        OnPopUI();
        ClearRewards();
        // ShowStage runs before Play, so backgrounds, counters and buttons are set when the
        // animation it names begins.
        _rewardAnimator.Play(ShowStage());
        SoundManager.PlaySfx("ingame_resultclear");
        DelayedAction(() =>
        {
            _characterHolder.Character?.PlayAnimationSafe(CharacterWinAnimName, interval: 0.1f, count: 2);
            // Nobody sees the board any more.
            if (Game.HasInstance()) Game.Grid.Object.IsActive = false;
        }, ShowAnimTime);
        // Waits until ShowWays has decided which buttons are active.
        _buttonGroup.Area?.Rebuild();
        SoundManager.PlayBgm(SoundManager.BGM_CLEAR);
    }

    /// <summary>Some results are explained.</summary>
    private void CheckTutorial()
    {
        if (!Game.HasInstance() || StageManager.IsClearedAllNormalStage) return;
        if (InGameTutorialManager.CheckIngamePopupTutorial() is { } lesson)
        {
            // Blocks the buttons for the 1.7 seconds until the lesson opens, so the player can't
            // leave before it. ShowNewItem allows clicks again, even if its popup doesn't open.
            _isClickEnable = false;
            DelayedAction(() => ShowNewItem(lesson), PresentDelay);
        }
        else Game.InGameTutorial.SetClearTutorial();
    }

    /// <summary>The friend steps back while the player hears of it.</summary>
    private void ShowNewItem(TutorialData lesson)
    {
        _isClickEnable = true;
        if (UIManager.ShowUI<HomeNewItemPopup>() is { } popup)
        {
            StepBack(TutorialDepth);
            popup.SetItem(lesson.ClearItemId);
            popup.HideCloseButton();
            popup.SetCallBack(() => StepBack(-TutorialDepth));
        }
        Game.InGameTutorial.SetClearTutorial(lesson);
    }

    /// <summary>
    /// Adds to the depth, so each step needs its opposite: 3500 when the lesson opens and -3500 in
    /// its callback leave the friend where it stood.
    /// </summary>
    private void StepBack(float depth) => _characterHolder.Transform.LocalPosition += new Vector3(0, 0, depth);

    /// <summary>
    /// Sets the depth outright, so repeating a call changes nothing: 200 when covered, 0 in front.
    /// </summary>
    private void MoveTo(float depth) => Transform.LocalPosition = Transform.LocalPosition with { Z = depth };
}
