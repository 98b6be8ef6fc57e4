/*
 * Plays the last act of a fetch: the character, its texts, the gauge, a popup and the offer of one
 * more. Invalidate resets the screen and starts Reveal as a routine, which fills in the texts,
 * lets GenerateCharacter and PlayGaugeUp schedule their steps, and then waits out LockTime. While
 * it runs, IsLocked turns away clicks to close or to call again. Invalidate_OneMore has to come
 * after Invalidate, since it replaces the buttons that were just reset. All of it reads _charId,
 * _isMax, _nextGrade and _billingId, so SetData must have come first.
 */
using System.Collections;

namespace Zorpa;

// Out of the light: who it is, what it can do, how far it has come, and the way to one more.
public sealed partial class HomeGachaAppear
{
    private const string MAIN_ANIM_NAME = "Appear";
    private const string GAUGE_FULL_ANIM_NAME = "Full";

    // Seconds since the reveal began.
    private const float CharacterDelay = 0.2f;
    /// <summary>
    /// The gauge starts at 1 and rises for 0.7, so it arrives at 1.7, just when
    /// LEVEL_UP_POPUP_DELAY is over. Change one of the three and the popup comes too early or too
    /// late.
    /// </summary>
    private const float GAUGE_UP_DELAY = 1;
    private const float IdleDelay = 1.2f;
    private const float LEVEL_UP_POPUP_DELAY = 1.7f;
    private const float LockTime = 2.7f;

    private const float GAUGE_UP_TIME = 0.7f;
    /// <summary>
    /// Counted from the start of the rise, not of the reveal: the effect goes off at 1 + 1 = 2,
    /// which is 0.3 after the gauge has stopped and still within LockTime.
    /// </summary>
    private const float GAUGE_FX_OFF_TIME = 1;

    /// <summary>So many ways there are to say that the next one will be rare.</summary>
    private const int OneMoreMessages = 10;

    [Authored] private SceneObject _normalBg = null!;
    [Authored] private SceneObject _premiumBg = null!;
    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private Text _nameTxt = null!;
    [Authored] private Image _gradeImg = null!;
    [Authored] private SceneObject _newObj = null!;
    [Authored] private Text _greetingTxt = null!;
    [Authored] private Text _levelTxt = null!;
    [Authored] private Animator _gaugeAnim = null!;
    [Authored] private Slider _expSli = null!;
    [Authored] private Text _expTxt = null!;
    [Authored] private SceneObject _gaugeUpFx = null!;
    [Authored] private SceneObject _normalArrowObj = null!;
    [Authored] private SceneObject _premiumArrowObj = null!;
    [Authored] private Text _skillDescTxt = null!;
    [Authored] private Text _skillConditionTxt = null!;
    [Authored] private Button _oneMoveBtn = null!;
    [Authored] private Image _oneMoveSellType = null!;
    [Authored] private Text _oneMoveSellPrice = null!;
    [Authored] private List<SceneObject> _oneMoveRareFx = [];
    [Authored] private Text _oneMoreRareTxt = null!;

    /// <summary>
    /// Kept only so that IsLocked can ask whether the reveal still runs.
    /// </summary>
    private Routine? _reveal;

    /// <summary>While it introduces itself, or the player is asked about one more.</summary>
    private bool IsLocked => !Home.EnableGlobalAction || _reveal is { IsRunning: true };

    /// <summary>
    /// The upper bound is exclusive, hence the + 1: keys run from #ui_again_gacha1 to
    /// #ui_again_gacha10, and each needs its text.
    /// </summary>
    private static string OneMoreMessage => Localizator
        .ToLocalString(StringHelper.Format("#ui_again_gacha{0}", RandomHelper.Random(1, OneMoreMessages + 1)))
        .Replace("…", "...", StringComparison.Ordinal);

    private void Invalidate()
    {
        StopRoutines();
        UIManager.ShowUI<HomeTopBar>();
        PlayAnimation(MAIN_ANIM_NAME);
        (_okButton!.Object.IsActive, _closeButton!.Object.IsActive, _oneMoveBtn.Object.IsActive) = (true, false, false);
        // Invalidate_OneMore returns early when there is no offer, so what an earlier visitor left
        // switched on has to go off here.
        _oneMoreRareTxt.Object.IsActive = _normalArrowObj.IsActive = _premiumArrowObj.IsActive = false;
        _oneMoveRareFx.ForEach(effect => effect.IsActive = false);
        _reveal = Run(Reveal());
    }

    /// <summary>Whatever goes wrong on the way, buttons and town answer again afterwards.</summary>
    private IEnumerator Reveal()
    {
        try
        {
            var data = CurrentCharacterData;
            (_normalBg.IsActive, _premiumBg.IsActive) = (!IsPremium, IsPremium);
            _nameTxt.Value = data?.Name ?? "";
            _gradeImg.Sprite = QuentaResources.GradeThumbnail(data?.GetGradeKey() ?? "");
            _greetingTxt.Value = Localizator.ToLocalString($"#{_charId}_first_hi");
            _newObj.IsActive = IsNew;
            // The body must stand there before the gauge is set, because SetAmount reads the skill
            // texts from it.
            GenerateCharacter();
            PlayGaugeUp();
            // At most one popup comes. A visitor at its maximum gets the reward instead of the
            // level-up, unless its master data is missing.
            if (_isMax && data is not null) DelayedAction(() => ShowReward(data.Grade), LEVEL_UP_POPUP_DELAY);
            else if (CurrentCharacter is { IsLevelUp: true }) DelayedAction(ShowLevelUp, LEVEL_UP_POPUP_DELAY);
            yield return Wait.Seconds(LockTime);
        }
        finally
        {
            Home.EnableGlobalAction = true;
        }
    }

    private void GenerateCharacter()
    {
        SoundManager.PlaySfx("gacha_get");
        // This asks for IsEggPremium, while background and arrows go by IsPremium. A character
        // with only the first gets the special fanfare before the normal background.
        var isSpecial = CurrentCharacterData is { IsEggPremium: true };
        SoundManager.PlaySfx(isSpecial ? "fanfare_gacha_get_special" : "fanfare_gacha_get_nomal");
        if (PlaceCharacter() is not { } character) return;
        // Until then all is white.
        DelayedAction(() => character.PlayAnimation("Gacha"), CharacterDelay);
        DelayedAction(() => character.PlayAnimationLoop(waitsForCurrent: false), IdleDelay);
    }

    /// <summary>
    /// Also used by OnPopUI, which needs the body again without the reveal. Gives null if the
    /// holder has no character after Show, and callers then leave out the animations.
    /// </summary>
    private CharacterBody? PlaceCharacter()
    {
        _characterHolder.Show(_charId);
        var character = _characterHolder.Character;
        character?.HideShadow();
        character?.ChangeHiddenFxLayer(SortingLayer.UI);
        return character;
    }

    private void RemoveCharacter() => _characterHolder.Clear();

    private void PlayGaugeUp()
    {
        _gaugeUpFx.IsActive = false;
        if (CurrentCharacter is not { Amount: var amount }) return;
        // The copy just fetched is already counted in amount. With 8 copies the gauge starts at 7
        // and rises to 8; a first visit or one at the maximum shows its amount at once.
        var rises = !_isMax && !IsNew;
        SetAmount(rises ? amount - 1 : amount);
        if (!rises) return;
        DelayedAction(() => Run(PlayGaugeUpCycle(amount)), GAUGE_UP_DELAY);
        DelayedAction(() => _gaugeUpFx.IsActive = false, GAUGE_UP_DELAY + GAUGE_FX_OFF_TIME);
    }

    private IEnumerator PlayGaugeUpCycle(int amount)
    {
        var sound = 0u;
        SoundManager.PlaySfx("gacha_level_gauge", id => sound = id);
        _gaugeUpFx.IsActive = true;
        try
        {
            yield return Tween.Number(this, amount - 1, amount, GAUGE_UP_TIME, SetAmount);
        }
        finally
        {
            // The id comes through the callback above, so the sound can be stopped together with
            // the rise.
            Host.Sounds.Stop(sound);
        }
    }

    /// <param name="amount">While the gauge rises it has parts of a copy.</param>
    private void SetAmount(float amount)
    {
        if (CurrentCharacter is not { } character) return;
        // The cast cuts off the fraction: at 7.6 the level is still that of 7 copies, while the
        // bar already shows the share for 7.6. The level changes only when the whole copy is
        // reached.
        var (level, share) = (MasterData.GetLevelFromCount(_charId, (int)amount), character.RatioAt(amount));
        _levelTxt.Value = $"LV {level}   <color=#FFFFFF>/{character.MaxLevel}</color>";
        (_expSli.Value, _expTxt.Value) = (share, $"{share * 100:0}%");
        Invalidate_Skill(level);
    }

    private void Invalidate_Skill(int level)
    {
        if (_characterHolder.Character?.Object.Need<InGameCharacter>() is not { } skill) return;
        // The texts take no level themselves, so they are read between start and end, while the
        // skill is set to this one. SetAmount calls this at each step of the rise.
        skill.SetGachaStart(level);
        (_skillDescTxt.Value, _skillConditionTxt.Value) = (skill.GetSkillDescription(), skill.GetSkillCondition());
        skill.SetGachaEnd();
    }

    private void ShowLevelUp()
    {
        (_normalArrowObj.IsActive, _premiumArrowObj.IsActive) = (!IsPremium, IsPremium);
        _gaugeAnim.Play(GAUGE_FULL_ANIM_NAME);
        SoundManager.PlaySfx("vc_ui_levelup");
        // Arrow, gauge and sound don't need the body, but the popup does and stays away without
        // it.
        if (_characterHolder.Character is { } character) UIManager.ShowUI<HomeGachaLevelUp>()?.SetData(character, IsPremium);
    }

    /// <summary>It has nothing left to learn, and brought a present.</summary>
    private static void ShowReward(int grade) => UIManager.ShowUI<StageClearRewardPopup>()?.SetData(
        MasterData.GetGachaRewardId(grade), MasterData.GetGachaRewardCount(grade), "#ui_resultpage_msg_reward", "#ui_gacha_max_levelup");

    /// <summary>Nobody is called twice by a letter, nor for a price that there isn't any more.</summary>
    private void Invalidate_OneMore()
    {
        // On return the OK button from Invalidate stays. Otherwise close and one more take its
        // place, so there is always a way out.
        if (_nextGrade == NoNextGrade || MasterData.GetShopItem(_billingId) is not { } product) return;
        (_okButton!.Object.IsActive, _closeButton!.Object.IsActive, _oneMoveBtn.Object.IsActive) = (false, true, true);
        _oneMoveRareFx.ForEach(effect => effect.IsActive = IsRareOneMove);
        _oneMoreRareTxt.Object.IsActive = IsRareOneMove;
        _oneMoreRareTxt.Value = OneMoreMessage;
        _oneMoveSellType.Sprite = QuentaResources.GoodsThumbnail(product.SellType);
        _oneMoveSellPrice.Value = $"{product.SellPrice}";
        // Kept outside this screen by the Temptation service, until Fetch clears it for the next
        // visitor.
        RareOneMore = IsRareOneMove;
    }
}
