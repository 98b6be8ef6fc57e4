namespace Zorpa;

/// <summary>The visitor who plays the stage. Its skill may have several phases, and is cast once.</summary>
public partial class InGameCharacter : BaseActor, ISkillCaster, IGameEventListener
{
    private List<SkillMaterial> _materials = [];
    private CharacterBody? _body;
    private SceneObject? _charGd;
    private CharacterSkill? _characterSkill;
    private int? _gachaLevel;
    private Bubble? _selectedBomb;
    private bool _isBoosting;

    /// <summary>Its attacks count more for a while.</summary>
    public static bool OnAttackBooster { get => Game.Character._isBoosting; set => Game.Character._isBoosting = value; }

    /// <summary>Seen from the start; others come in when the game begins.</summary>
    [Authored] public bool StartInsideView { get; set; }

    /// <summary>Whether the skill was used in this stage.</summary>
    public bool IsUsed => _materials is [{ IsUsed: true }, ..];

    private static bool IsPreview => Game.Instance is SkillPreviewGame;

    public CharacterBody GetBody() => _body!;

    public string GetId() => _body.Exists() ? _body.CharacterId : "";

    /// <summary>Names its colour and its sounds: "wenri" of "wenri_basic".</summary>
    public string GetGroupId() => _body?.CharacterData?.GroupId ?? "";

    /// <summary>The level that its skill has.</summary>
    public int GetLevel() => _body is { IsPreview: true }
        ? MasterData.GetMaxLevel(GetId())
        : _gachaLevel ?? CharacterManager.GetCharacter(GetId())?.Level ?? 1;

    /// <summary>It was just won, and its skill is told as it will be.</summary>
    public void SetGachaStart(int level) => _gachaLevel = level;

    public void SetGachaEnd() => _gachaLevel = null;

    /// <summary>Gets ready for a stage.</summary>
    public void OnInit()
    {
        OnInitInHome();
        if (!StartInsideView) Object.IsActive = false;
        else if (!IsPreview) _body!.PlayAnimation("In_Start");
        if (IsPreview || Game.IsSkillEnable()) LoadCharacterSkill();
    }

    public void OnInitSkillPreview() => Object.IsActive = true;

    /// <summary>For a screen that tells what it can do.</summary>
    public void OnInitInHome()
    {
        _body = Object.Need<CharacterBody>();
        SetMaterials();
        _skillPhase = 0;
    }

    public void OnInit_SkillMotion() => LoadCharacterSkill();

    private void SetMaterials()
    {
        if (!_charGd.Exists())
        {
            _charGd = QuentaResources.CharacterGd(GetId());
            _charGd?.SetParent(Object, keepWorld: false);
            _charGd?.Transform.ResetTransformLocal();
        }
        _materials = _charGd?.FindAll<SkillMaterial>() ?? [];
    }

    private void LoadCharacterSkill()
    {
        if (QuentaResources.CharacterSkill<CharacterSkill>(GetId()) is not { } show) return;
        _characterSkill = show;
        show.Object.SetParent(Game.Instance.Object);
        show.Initialize(this);
    }
}
