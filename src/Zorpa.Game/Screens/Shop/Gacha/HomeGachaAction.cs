using System.Numerics;

namespace Zorpa;

/// <summary>A new visitor is fetched: the player pulls the saucer down and lets go, and it brings a light from another planet.</summary>
[Bundleable("Home_GachaAction")]
public sealed partial class HomeGachaAction : BaseUI
{
    private const string NORMAL_DEFALUT_ANIM_NAME = "Default1";
    private const string PREMIUM_DEFAULT_ANIM_NAME = "Default2";
    private const string NORMAL_START_ANIM_NAME = "Start1";
    private const string PREMIUM_START_ANIM_NAME = "Start2";
    private const string PREMIUM_CHANGE_START_ANIM_NAME = "Start3";
    private const string NORMAL_END_ANIM_NAME = "End1";
    private const string PREMIUM_END_ANIM_NAME = "End2";
    private const string NORMAL_BEAM_ANIM_NAME = "Beam1";
    private const string PREMIUM_BEAM_ANIM_NAME = "Beam2";
    private const string UFO_DEFAULT_ANIM_NAME = "Default";
    private const string UFO_START_ANIM_NAME = "Start";
    private const float NORMAL_START_ANIM_TIME = 1.467f;
    private const float PREMIUM_START_ANIM_TIME = 1.833f;
    private const float PREMIUM_CHANGE_START_ANIM_TIME = 2.3f;

    /// <summary>Where the other planet can be when it comes into sight.</summary>
    private const float UFO_DESTINATION_MIN = 0, UFO_DESTINATION_MAX = -500;

    private static readonly Vector3 UFO_TOP_POSITION = new(0, -109, 0);
    private static readonly Vector3 UFO_BOTTOM_POSITION = new(0, -370, 0);

    [Authored] private SceneObject _normalArrow = null!;
    [Authored] private SceneObject _premiumArrow = null!;
    [Authored] private Animator _ufo = null!;
    [Authored] private SceneObject _ufoFireFx = null!;
    [Authored] private HomeGachaDrag _gachaDrag = null!;
    [Authored] private HomeGachaEarth _gachaEarth = null!;
    [Authored] private Button _gachaSkip = null!;

    private GachaActionType _actionType;
    private Action? _callback;
    private uint _air;

    private bool IsPremium => _actionType is GachaActionType.PremiumBeginning or GachaActionType.PremiumChange;

    /// <summary>Somebody special is on the way, whether players see it yet or not.</summary>
    private bool IsSpecial => IsPremium || _actionType == GachaActionType.PremiumEgg;

    /// <param name="callback">Goes on where this ends, in white. Not called when the player skips it.</param>
    public void SetData(GachaActionType type, Action? callback)
    {
        (_actionType, _callback) = (type, callback);
        SetAction();
    }

    /// <summary>The saucer waits to be pulled.</summary>
    public void SetAction()
    {
        StopRoutines();
        _gachaSkip.Object.IsActive = false;
        _gachaDrag.Object.IsActive = true;
        _gachaEarth.OnSetAction(_actionType);
        _ufo.Transform.LocalPosition = UFO_TOP_POSITION;
        _ufo.Play(UFO_DEFAULT_ANIM_NAME);
        ShowArrow();
        PlayAnimation(_actionType == GachaActionType.PremiumBeginning ? PREMIUM_DEFAULT_ANIM_NAME : NORMAL_DEFALUT_ANIM_NAME);
    }

    public void OnDragStart()
    {
        SoundManager.PlaySfx(IsSpecial ? "gacha_pull_special" : "gacha_pull_normal");
        HideArrow();
    }

    /// <param name="ratio">From 0 to 1, as far as it can be pulled.</param>
    public void OnDragIng(float ratio) =>
        _ufo.Transform.LocalPosition = Vector3.Lerp(UFO_TOP_POSITION, UFO_BOTTOM_POSITION, ratio);

    /// <summary>Let go, it is off, or back where it was.</summary>
    public void OnDragEnd(bool isStart)
    {
        if (isStart)
        {
            HideArrow();
            StartAction();
            return;
        }
        _ufo.Transform.LocalPosition = UFO_TOP_POSITION;
        ShowArrow();
    }

    public void StartAction()
    {
        SoundManager.PlayBgm(SoundManager.BGM_GACHA_RUN);
        _ufoFireFx.IsActive = false;
        _gachaSkip.Object.IsActive = true;
        _gachaDrag.Object.IsActive = false;
        _gachaEarth.OnStartAction();
        var (state, time) = _actionType switch
        {
            GachaActionType.PremiumBeginning => (PREMIUM_START_ANIM_NAME, PREMIUM_START_ANIM_TIME),
            GachaActionType.PremiumChange => (PREMIUM_CHANGE_START_ANIM_NAME, PREMIUM_CHANGE_START_ANIM_TIME),
            _ => (NORMAL_START_ANIM_NAME, NORMAL_START_ANIM_TIME),
        };
        SoundManager.PlaySfx(IsPremium ? "gacha_run_special" : "gacha_run_normal");
        PlayAnimation(state);
        _ufo.Play(UFO_START_ANIM_NAME);
        DelayedAction(EndAction, time);
    }

    /// <summary>Another planet comes up.</summary>
    public void EndAction()
    {
        _gachaEarth.OnEndAction(RandomHelper.Random(UFO_DESTINATION_MIN, UFO_DESTINATION_MAX));
        PlayAnimation(IsPremium ? PREMIUM_END_ANIM_NAME : NORMAL_END_ANIM_NAME);
        SoundManager.PlaySfx(IsSpecial ? "gacha_arrive_special" : "gacha_arrive_normal");
        _ufo.Transform.LocalPosition = UFO_TOP_POSITION;
    }

    /// <summary>One of its lights comes aboard.</summary>
    /// <param name="delay">So many seconds it takes.</param>
    public void OnTargeting(float delay)
    {
        PlayAnimation(IsPremium ? PREMIUM_BEAM_ANIM_NAME : NORMAL_BEAM_ANIM_NAME);
        SoundManager.PlaySfx(IsSpecial ? "gacha_kidnap_special" : "gacha_kidnap_normal");
        DelayedAction(Complete, delay);
    }

    public void Complete()
    {
        UIManager.Close(this);
        _callback?.Invoke();
    }

    /// <summary>Closed, it does nothing more of what was still to come.</summary>
    public void Skip()
    {
        UIManager.Close(this);
        if (UIManager.GetUI<HomeGachaAppear>() is { IsActive: true } result) result.OnSkip();
    }

    public void HideArrow()
    {
        _normalArrow.IsActive = _premiumArrow.IsActive = false;
        _ufoFireFx.IsActive = true;
    }

    public void ShowArrow()
    {
        var isGolden = _actionType == GachaActionType.PremiumBeginning;
        (_normalArrow.IsActive, _premiumArrow.IsActive) = (!isGolden, isGolden);
        _ufoFireFx.IsActive = false;
    }

    protected override void OnInit() => _gachaSkip.Clicked += Skip;

    protected override void OnShow()
    {
        SoundManager.PlayBgm(SoundManager.BGM_GACHA_READY);
        SoundManager.PlayEnv("gacha_spaceship", id => _air = id);
    }

    protected override void OnClose() => Host.Sounds.Stop(_air);
}
