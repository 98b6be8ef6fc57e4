namespace Zorpa;

/// <summary>Looks closely at a visitor of the town, who stands still for it.</summary>
[Bundleable("Home_EditCostume")]
public sealed partial class HomeCostumeEditList : BaseViewController
{
    private const float FOCUS_CAMERA_SIZE = 4.5f;
    private const float FocusTime = 0.1f;
    private const string DEFAULT_APPEAR_ANIM_NAME = "Appear2", NEW_APPEAR_ANIM_NAME = "Appear";
    private const string DEFAULT_DISAPPEAR_ANIM_NAME = "Disappear2", NEW_DISAPPEAR_ANIM_NAME = "Disappear";
    private const float DISAPPEAR_TIME = 0.5f;

    [Authored] private SceneObject _scrollContents = null!;
    [Authored] private Text _title = null!;
    [Authored] private Text _description = null!;
    [Authored] private Text _skillDescTxt = null!;
    [Authored] private Image _currentCostumeIcon = null!;

    private HomeCharacter? _currentCharacter;
    private bool _isLongTab;
    private Routine? _leaving;

    /// <param name="isLongTab">A finger that rested on the visitor has opened this.</param>
    public void InitList(HomeCharacter character, bool isLongTab)
    {
        (_currentCharacter, _isLongTab) = (character, isLongTab);
        PlayAnimation(isLongTab ? DEFAULT_APPEAR_ANIM_NAME : NEW_APPEAR_ANIM_NAME);
        StopCharacter();
        Home.Camera?.FocusToActor(character, FocusTime, FOCUS_CAMERA_SIZE);
        RenewContentView();
    }

    /// <summary>Turns to another one, while the one before goes its way.</summary>
    public void OnChangeCostumeSlot(string characterId)
    {
        if (Home.Characters?.GetHomeCharacter(characterId) is not { } character || character == _currentCharacter) return;
        _currentCharacter?.StartFsm();
        _currentCharacter = character;
        StopCharacter();
        Home.Camera?.FocusToActor(character, 0, FOCUS_CAMERA_SIZE);
        RenewContentView();
    }

    /// <summary>It stands still and looks at the player.</summary>
    public void StopCharacter()
    {
        _currentCharacter!.StopFsm();
        _currentCharacter.LookForward();
        _currentCharacter.PlayAnimation("Idle");
    }

    public void ShowSkillDesc() =>
        _skillDescTxt.Value = _currentCharacter?.Object.Get<InGameCharacter>()?.GetSkillDescription() ?? "";

    public void InvalidateNoCostume() => _title.Value = _description.Value = "";

    /// <summary>What it looks like, and how else the player has it.</summary>
    public override void RenewContentView()
    {
        var id = _currentCharacter!.CharacterId;
        InvalidateNoCostume();
        if (MasterData.GetCharacter(id) is { } data) (_title.Value, _description.Value) = (data.Name, data.Description);
        _currentCostumeIcon.Sprite = QuentaResources.Thumbnail(id, 1);
        ShowSkillDesc();
        CollectAll();
        foreach (var costume in CharacterManager.GetCostumes(_currentCharacter.CharacterGroupId))
            GetContentItem<HomeCostumeSlot>()?.Show(costume, costume.Id == id);
    }

    /// <summary>The town hears of fingers again when it is gone.</summary>
    public override void OnClickClose()
    {
        if (_leaving is { IsRunning: true }) return;
        SoundManager.PlayButtonCancelDefault();
        PlayAnimation(_isLongTab ? DEFAULT_DISAPPEAR_ANIM_NAME : NEW_DISAPPEAR_ANIM_NAME);
        Release();
        _leaving = DelayedAction(() => UIManager.Close(this), DISAPPEAR_TIME);
    }

    protected override void OnInit() => SetHolder(_scrollContents);

    /// <summary>Whoever closes it, nobody is left standing.</summary>
    protected override void OnClose()
    {
        base.OnClose();
        Release();
    }

    private void Release()
    {
        if (_currentCharacter.Exists()) _currentCharacter.StartFsm();
        _currentCharacter = null;
    }
}
