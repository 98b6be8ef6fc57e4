using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// A visitor's great moment. Night falls, and it is seen large for a while; then its planet's sign comes down on the board,
/// and the skill acts.
/// </summary>
public sealed class CharacterSkill : Component
{
    public const string SKILL_START_ANIM_NAME = "Skill_Start";
    public const string SKILL_PLAY_ANIM_NAME = "Start_Play";

    private const float NightDepth = -8;
    private const float VisitorDepth = -18;

    private InGameCharacter _character = null!;
    private EffectIdentifier? _skillBg;
    private SceneObject _mainMotion = null!;
    private CharacterBody? _skillCharacter;
    private bool _waitSkill;
    private Routine? _show;

    /// <summary>The skill acts until it says that it is done, and not for a certain time.</summary>
    [Authored] public bool WaitEnd { get; set; }

    /// <summary>They go along whenever the skill has chosen cells.</summary>
    [Authored] public List<Animator> EventAnims { get; set; } = [];

    /// <summary>Seconds before the skill acts.</summary>
    [Authored] public float ReadyTime { get; set; }

    /// <summary>Seconds in which it acts, before the board pops and flows.</summary>
    [Authored] public float UseTime { get; set; }

    /// <summary>How long the visitor is seen large.</summary>
    [Authored] public float MainMotionStart { get; set; }

    /// <summary>How long the sign is seen after that.</summary>
    [Authored] public float MainMotionEnd { get; set; }

    public string CurrentCharacterId => _character.GetId();

    public CharacterData? CurrentCharacterData => MasterData.GetCharacter(CurrentCharacterId);

    public void Initialize(InGameCharacter character)
    {
        _character = character;
        _mainMotion = Object.Children[0];
        _mainMotion.IsActive = false;
        GenerateSkillBg();
    }

    public void GenerateSkillBg()
    {
        _skillBg = QuentaResources.Effect<EffectIdentifier>(GetSkillBgName());
        _skillBg?.Object.SetParent(Object, keepWorld: false);
        _skillBg?.Transform.LocalPosition = new Vector3(0, 0, NightDepth);
        _skillBg?.Object.IsActive = false;
    }

    /// <summary>What is rarer has more light.</summary>
    public string GetSkillBgName() => $"Ingame_SkillBG_{CurrentCharacterData?.GetGradeKey() ?? "A"}";

    public void OnReadyForSkill()
    {
        Stop();
        Transform.SetWorldPositionY(IngameCamera.GetCameraPos());
        foreach (var anchor in Object.FindAll<CharacterSkillAnchor>(withInactive: true)) anchor.SetPosition();
        PlaySounds();
        // The skill may be done before anybody waits for that.
        _waitSkill = true;
        _show = Util.Run(Show());
    }

    /// <summary>Calls when the skill has said that it is done.</summary>
    public void WaitSkillEnd(Action callback) => Util.Run(WaitForShow(), callback);

    public void SendSkillEnd() => _waitSkill = false;

    /// <summary>Whatever it was about to show, everything is as before.</summary>
    public void Stop() => Util.Stop(_show);

    public void OnSelectCell()
    {
        foreach (var animator in EventAnims) animator.Play("OnSelectCell");
    }

    public void OnSelectPosition() => Object.Find<Animator>()?.Play("End");

    /// <summary>Somebody who looks like the visitor is seen in its place, large and in front of the night.</summary>
    public void DimStart()
    {
        _skillBg?.Object.IsActive = true;
        _skillCharacter = CharacterManager.InstantiateCharacter(CurrentCharacterId);
        if (_skillCharacter is { } body)
        {
            body.Object.SetParent(Object);
            body.InitSkill();
            body.Transform.Position = new Vector3(0, IngameCamera.GetCameraPos() - body.CenterHeight, VisitorDepth);
            body.PlayAnimation(SKILL_START_ANIM_NAME);
        }
        _character.Object.IsActive = false;
    }

    public void DimEnd()
    {
        _character.Object.IsActive = true;
        _skillBg?.Object.IsActive = false;
        if (_skillCharacter.Exists()) CharacterManager.CollectCharacter(_skillCharacter);
        _skillCharacter = null;
    }

    private void PlaySounds()
    {
        if (CurrentCharacterData is not { } data) return;
        SoundManager.PlaySfx($"sk_common_{data.GetGradeKey().ToLowerInvariant()}");
        SoundManager.PlaySfx($"sk_{CurrentCharacterId.ToLowerInvariant()}");
        SoundManager.PlaySfx("vc_ui_skill");
    }

    private IEnumerator Show()
    {
        try
        {
            DimStart();
            yield return Util.WaitForSeconds(MainMotionStart);
        }
        finally
        {
            DimEnd();
        }
        try
        {
            _mainMotion.IsActive = true;
            Game.Shooter.Gesture(SKILL_PLAY_ANIM_NAME);
            _character.OnSkillMotionStart();
            if (!WaitEnd) yield return Util.WaitForSeconds(MainMotionEnd);
            else while (_waitSkill) yield return null;
        }
        finally
        {
            _mainMotion.IsActive = false;
            if (Game.HasInstance()) _character.OnSkillMotionEnd();
        }
    }

    private IEnumerator WaitForShow()
    {
        while (_show is { IsRunning: true }) yield return null;
    }
}
