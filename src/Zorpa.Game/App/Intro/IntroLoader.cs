using System.Collections;
using PB.Enum;

namespace Zorpa;

/// <summary>Where a new player begins: the film, a bubble shooter that fell into the forest, and a picnic that needs help.</summary>
public sealed class IntroLoader : Component
{
    private const string ANIM_APPEAR = "Appear";
    private const string ANIM_DEFAULT = "Default";
    private const string ANIM_TAP1 = "Tap1";
    private const string ANIM_TAP2 = "Tap2";
    private const string ANIM_STEP1 = "Step1";

    /// <summary>Seconds for Wenri's first words, and then until the last light in the forest is out.</summary>
    private const float CITY_ON_DELAY = 4.2f, CITY_ON_DELAY2 = 0.3f;

    /// <summary>How fast the rest of a part goes for who has seen enough of it, which takes a second at least.</summary>
    private const float HurriedTime = 5, FirstLook = 1;

    [Authored] private VideoPlayer _videoPlayer = null!;
    [Authored] private IntroSubtitle _subtitle = null!;

    [Authored] private Animator _forest = null!;
    [Authored] private SceneObject _forestUI = null!;
    [Authored] private SceneObject _spot = null!;
    [Authored] private SceneObject _dangerBalloon = null!;
    [Authored] private Button _gunTouch = null!;
    [Authored] private Button _gunShot = null!;
    [Authored] private SceneObject _hand = null!;

    [Authored] private Animator _city = null!;
    [Authored] private SceneObject _cityUI = null!;
    [Authored] private IntroSpeechBalloon _cityBalloon = null!;
    [Authored] private Button _stageButton = null!;

    private IntroState _introState = IntroState.STEP_PROCESSING;

    private enum IntroState { STEP_PROCESSING, STEP1_GUN_TOUCH, STEP2_GUN_SHOT, STEP3_STAGE_PLAY, COMPLETE }

    public void OnClickGun()
    {
        if (_introState != IntroState.STEP1_GUN_TOUCH) return;
        _introState = IntroState.STEP2_GUN_SHOT;
        SoundManager.PlaySfx("intro2_gun_tap_01");
    }

    public void OnClickGunShot()
    {
        if (_introState != IntroState.STEP2_GUN_SHOT) return;
        _introState = IntroState.STEP3_STAGE_PLAY;
        SoundManager.PlaySfx("intro2_gun_tap_02");
    }

    /// <summary>To the player it is stage 1. Can be pressed again when the way was barred.</summary>
    public void OnClickStage()
    {
        _introState = IntroState.COMPLETE;
        WayToStage.Open(PBStageType.Main, 0, opened: popup =>
        {
            UIManager.FadeAway(_cityUI);
            popup.SetIntroTutorialMode(1);
        });
    }

    protected override void OnCreated()
    {
        UIManager.OnLoadIntro();
        _gunTouch.Clicked += OnClickGun;
        _gunShot.Clicked += OnClickGunShot;
        _stageButton.Clicked += OnClickStage;
    }

    protected override void OnStarted() => Run(ProcessIntroStep());

    private IEnumerator ProcessIntroStep()
    {
        CharacterManager.ClearPool();
        SceneManager.CompleteScenePrepare();
        if (TutorialPlayGameManager.IsCleared)
        {
            GoToDownload();
            yield break;
        }
        SoundManager.StopBgm();
        while (LoadingManager.IsLoadingActive) yield return null;
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_TUTORIAL_INTRO_START);
        yield return PlayIntroVideo();
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_TUTORIAL_INTRO_END);
        yield return WakeShooter();
        yield return Tell(HearFriend());
        yield return Tell(SeeCity());
    }

    /// <summary>A part of the story without anything to do, which a tap hurries.</summary>
    private IEnumerator Tell(IEnumerator part)
    {
        var (telling, begin) = (Run(part), Host.Clock.GameTime);
        try
        {
            while (telling.IsRunning)
            {
                if (Host.Touches.Released.Count > 0 && Host.Clock.GameTime - begin > FirstLook) Host.Clock.Scale = HurriedTime;
                yield return null;
            }
        }
        finally
        {
            Host.Clock.Scale = 1;
        }
    }

    /// <summary>The player has won the first stage already, and left before the next one.</summary>
    private void GoToDownload()
    {
        _city.Object.IsActive = true;
        _city.Play(ANIM_STEP1, at: 1);
        TutorialDownLoader.OfferDownload();
    }

    private IEnumerator PlayIntroVideo()
    {
        var sounds = 0u;
        yield return _videoPlayer.Show("intro_movie", begins: () =>
        {
            SoundManager.PlayBgm("bgm_intro_movie");
            SoundManager.PlaySfx("intro_movie", id => sounds = id);
            _subtitle.Play();
        });
        _subtitle.Stop();
        Host.Sounds.Stop(sounds);
    }

    /// <summary>It sleeps through its own bell. The first tap wakes it, and the second one makes it sneeze.</summary>
    private IEnumerator WakeShooter()
    {
        var bell = 0u;
        SoundManager.PlayBgm(SoundManager.BGM_INTRO_2);
        SoundManager.PlayEnv("amb_intro2");
        SoundManager.PlaySfx("intro2_gun_fall");
        _forest.Object.IsActive = _gunTouch.Object.IsActive = true;
        _introState = IntroState.STEP1_GUN_TOUCH;
        yield return _forest.PlayAndWait(ANIM_APPEAR);

        SoundManager.PlaySfx("intro2_gun_bell", id => bell = id);
        _forest.Play(ANIM_DEFAULT);
        _hand.IsActive = true;
        while (_introState < IntroState.STEP2_GUN_SHOT) yield return null;

        _gunTouch.Object.IsActive = false;
        _gunShot.Object.IsActive = true;
        _forest.Play(ANIM_TAP1);
        while (_introState == IntroState.STEP2_GUN_SHOT) yield return null;

        Host.Sounds.Stop(bell);
        _hand.IsActive = _gunShot.Object.IsActive = false;
        _forestUI.IsActive = true;
        yield return _forest.PlayAndWait(ANIM_TAP2);
    }

    /// <summary>Wenri was in its nose, and is in a hurry.</summary>
    private IEnumerator HearFriend()
    {
        _spot.IsActive = _dangerBalloon.IsActive = true;
        yield return Util.WaitForSeconds(CITY_ON_DELAY);
        _forestUI.IsActive = false;
        yield return Util.WaitForSeconds(CITY_ON_DELAY2);
        _forest.Object.IsActive = false;
    }

    /// <summary>Bubbles bury the picnic, and the first stage waits.</summary>
    private IEnumerator SeeCity()
    {
        var sounds = 0u;
        SoundManager.PlaySfx("intro3_city", id => sounds = id);
        _city.Object.IsActive = true;
        yield return _city.PlayAndWait(ANIM_STEP1);
        // They don't hurry.
        if (Host.Clock.Scale > 1) Host.Sounds.Stop(sounds);
        _cityUI.IsActive = true;
        _cityBalloon.PlayCharAnim("In_Idle_Noball_Danger");
    }
}
