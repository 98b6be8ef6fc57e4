using System.Collections;

namespace Zorpa;

/// <summary>
/// The medal of a visitor's skill, which the player taps to cast it. It opens with the stage, so that it hears how the game
/// goes, and is seen when there is something to offer.
/// </summary>
[Bundleable("Ingame_SkillGauge")]
public partial class CharacterSkillGauge : BaseIngameGauge, IGameEventListener
{
    public const float DISAPPEAR_ANIM_TIME = 0.8f;

    private const float FillDelay = 0.3f;

    [Authored] private SceneObject _gauge = null!;
    [Authored] private SceneObject _fxGauge = null!;
    [Authored] private Image _icon = null!;
    [Authored] private Button _useButton = null!;
    [Authored] private SkillSpeechBalloon _speech = null!;

    private bool _isOn;
    private Routine? _change;

    [Authored] public virtual SkillInvokeType UseSkillType { get; set; }

    /// <summary>The player wants the skill now.</summary>
    public void UseCharacterSkill()
    {
        if (!Game.IngameItem.IsUsable || Game.Stage.IsWaitForStageObject() || UseSkillType != SkillInvokeType.ACTIVE) return;
        if (!Game.Character.IsSkillUseEnable) return;
        if (Game.Character.IsSkillException())
        {
            ProcessSkillException();
            return;
        }
        if (!_isOn) return;
        SoundManager.PlaySfx($"skill_use{Game.Character.GetId().ToLowerInvariant()}");
        DisappearGauge();
        Game.Character.UseCharacterSkill();
    }

    /// <summary>Offers the skill, or shows whether it could do something by now.</summary>
    public void AppearGauge()
    {
        if (!_isOn)
        {
            _isOn = true;
            _icon.Sprite = QuentaResources.SkillThumbnail(Game.Character.GetGroupId());
            Change(Appear());
        }
        else if (_change is not { IsRunning: true }) RenewDefaultAnim();
    }

    public void DisappearGauge()
    {
        _isOn = false;
        Change(Disappear());
    }

    public void FillFullGauge()
    {
        PlayAnimation("Full");
        SoundManager.PlaySfx("skill_activate");
    }

    /// <summary>It goes on shining, or grey, as it is.</summary>
    public void RenewDefaultAnim()
    {
        var state = NameOf("Default");
        if (!IsCurrentAnimationName(state)) PlayAnimation(state);
    }

    /// <summary>The visitor says why it can't help now.</summary>
    public void ProcessSkillException()
    {
        SoundManager.PlaySfx("ui_click_item_lock");
        UIManager.ShowUI<SkillExceptionBalloon>()?.ShowBalloon(Game.Character.GetId());
    }

    public void PlayClearEffect()
    {
        PlayAnimation("Pop");
        _curPer = 0;
        _fxGauge.IsActive = false;
    }

    public virtual void PlayDisable() { }

    public virtual void OnGameWin() => PutAway();

    public virtual void OnGameLose() => PutAway();

    public virtual void OnGameForceLose() => PutAway();

    protected override void OnInit()
    {
        _useButton.Clicked += UseCharacterSkill;
        ResetGauge(immediately: true);
        _gauge.IsActive = false;
    }

    protected override void OnShow()
    {
        _gauge.IsActive = _isOn;
        if (_isOn) AppearGauge();
    }

    protected override void OnClose() => _gauge.IsActive = false;

    /// <summary>A costume with a skill of its own has words of its own, too.</summary>
    private static string ReadyWords => Localizator.ToLocalString($"#skill_ready_{Game.Character.GetId()}") is var own && !Localizator.IsLocalStringKey(own)
        ? own
        : Localizator.ToLocalString($"#skill_ready_{Game.Character.GetGroupId()}");

    private static string NameOf(string state) => Game.Character.IsSkillException() ? $"{state}_Off" : state;

    private void PutAway()
    {
        SoundManager.PlaySfx("stage_clear_bonus_character_deactivate");
        if (_isOn && IsActive)
        {
            DisappearGauge();
            PlayAnimation("Leave");
        }
        else _gauge.IsActive = false;
        (_isOn, _fxGauge.IsActive) = (false, false);
    }

    private void Change(IEnumerator steps)
    {
        _change?.Stop();
        _change = Run(steps);
    }

    private IEnumerator Appear()
    {
        _gauge.IsActive = true;
        PlayAnimation(NameOf("Appear"));
        yield return Util.WaitForSeconds(FillDelay);
        if (!Game.Character.IsSkillException())
        {
            FillFullGauge();
            _speech.ShowMessage(ReadyWords);
            yield return Util.WaitForSeconds(GetCurrentAnimationTime());
        }
        RenewDefaultAnim();
    }

    private IEnumerator Disappear()
    {
        _speech.Deactive();
        PlayAnimation(NameOf("Disappear"));
        yield return Util.WaitForSeconds(DISAPPEAR_ANIM_TIME);
        _gauge.IsActive = false;
    }
}
