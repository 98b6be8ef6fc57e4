/*
 * Presents a character in a popup and, once that closes, moves the camera to the same character in
 * the town. Appear fills the popup and remembers the id; OnClickBg, reached by the background or
 * by OnClickClose, closes it and looks the character up by that id. FocusCharacter then hides the
 * character behind an effect, and Greet brings it back after a short delay.
 */
namespace Zorpa;

/// <summary>Introduces a visitor, who then steps into the town.</summary>
[Bundleable("Home_CHAppear")]
public sealed partial class HomeCharacterAppear : BaseUI
{
    private const string POPUP_ANIM_NAME = "Default";
    private const string CHARACTER_ANIM_NAME = "In_Win";
    private const float CHARACTER_ANIM_DELAY = 0.5f;
    private const float FOCUS_CAMERA_SIZE = 4.5f;
    private const string FOCUS_ANIM_NAME = "Good";
    private const string FOCUS_EFX_NAME = "FX_Appear";
    private const float FOCUS_EFX_TIME = 3;
    private const float FOCUS_EFX_DELAY = 0.5f;
    private const float FOCUS_INTERACTION_TIME = 3;

    [Authored] private Text _nameTxt = null!;
    [Authored] private CharacterHolder _chHolder = null!;
    [Authored] private Button _background = null!;

    private string _characterId = "";

    /// <summary>
    /// Call this before the popup can be closed, as the id kept here decides who is greeted. An
    /// unknown id still opens it, with "Data Missing" as the name.
    /// </summary>
    public void Appear(string characterId)
    {
        _characterId = characterId;
        _nameTxt.Value = MasterData.GetCharacter(characterId)?.Name ?? "Data Missing";
        PlayAnimation(POPUP_ANIM_NAME);
        _chHolder.Show(characterId);
        DelayedAction(() => _chHolder.Play(CHARACTER_ANIM_NAME), CHARACTER_ANIM_DELAY);
        SoundManager.PlaySfx("character_appear_ui");
    }

    public void OnClickBg()
    {
        UIManager.Close(this);
        UIManager.GetUI<HomeBtnMenu>()?.InvalidateCharacterNewMark();
        UIManager.GetUI<HomeTopBar>()?.ShowSettingBtn();
        // If the town has no such character, closing ends here without camera or greeting.
        if (Home.Characters?.GetHomeCharacter(_characterId) is { } character) FocusCharacter(character);
    }

    /// <summary>However it closes, its visitor is waited for in the town.</summary>
    public override void OnClickClose() => OnClickBg();

    protected override void OnInit() => _background.Clicked += OnClickBg;

    private static void FocusCharacter(HomeCharacter character)
    {
        var effect = EffectFactory.Instance.InstantiateEffect(FOCUS_EFX_NAME);
        effect.SetPosition(character.Transform.Position);
        // The effect is collected after 0.5 + 3 = 3.5 seconds, thus 3 seconds after the character
        // reappears.
        effect.SimulateNCollect(FOCUS_EFX_DELAY + FOCUS_EFX_TIME);
        character.Hide();
        Home.Camera?.FocusToActor(character, 0, FOCUS_CAMERA_SIZE);
        Util.DelayedAction(() => Greet(character), FOCUS_EFX_DELAY);
    }

    private static void Greet(HomeCharacter character)
    {
        SoundManager.PlaySfx("character_appear_home");
        character.Show();
        character.StopFsm();
        character.LookForward();
        // The character stands still for 3 seconds, as long as its speech lasts, then goes its own
        // way. This is scheduled before the lesson check, so it resumes during a lesson too.
        character.Run(Util.Delay(character.StartFsm, FOCUS_INTERACTION_TIME));
        if (TownGates.IsLessonRunning) return;
        character.PlayAnimation(FOCUS_ANIM_NAME);
        character.ShowSpeech(Localizator.ToLocalString($"#{character.CharacterId}_first_hi"), FOCUS_INTERACTION_TIME);
    }
}
