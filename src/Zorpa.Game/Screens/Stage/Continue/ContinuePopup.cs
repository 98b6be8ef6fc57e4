using PB.Item;

namespace Zorpa;

/// <summary>Offers to play on when no balls are left. Whoever opened it gets exactly one answer.</summary>
[Bundleable("Ingame_P_Continue")]
public partial class ContinuePopup : BasePopup
{
    [Authored] private SceneObject _characterHolder = null!;

    /// <summary>The goals are nearly met: darkens all but those, and the friend who hopes.</summary>
    [Authored] private SceneObject _dimmed = null!;

    /// <summary>Says how things stand, until the second step asks instead.</summary>
    [Authored] private Text _descText = null!;

    [Authored] private Text _depthText = null!;

    private PBIngameProductInfo _productInfo = new();
    private Action<bool, int>? _callback;
    private CharacterBody? _character;

    public void SetContinueItem(PBIngameProductInfo product)
    {
        SoundManager.OnContinueFilter();
        (_productInfo, _sendAgain) = (product, null);
        _currentMissionHolder = _missions.ShowProgress();
        MakeCharacter();
        PlayAnimation("Default");
        _dimmed.IsActive = false;
        _depthText.Value = "";
        ShowOffer();
        SetCloseDepth();
        if (!IsFree) UIManager.ShowUI<HomeTopBar>();
    }

    /// <summary>Hears whether the player goes on, and with how many more balls.</summary>
    public void SetCallback(Action<bool, int> callback) => _callback = callback;

    public void HideCharacter() => _character?.Object.IsActive = false;

    public void ShowCharacter()
    {
        if (!_character.Exists()) return;
        _character.Object.IsActive = true;
        _character.PlayAnimation("In_Idle_Noball_Danger");
    }

    protected override void OnInit()
    {
        foreach (var button in new[] { _freeBuyBtn, _normalBuyBtn, _saleBuyBtn }) button.Clicked += OnClickOk;
    }

    protected override void OnShow()
    {
        SoundManager.PlaySfx("ui_continue_popup");
        if (Game.HasInstance()) Game.Character.OnShowContinuePopup();
        ShowCharacter();
    }

    protected override void OnClose()
    {
        if (Game.HasInstance()) Game.Character.OnCloseContinuePopup();
    }

    private void MakeCharacter()
    {
        _characterHolder.IsActive = true;
        if (_character.Exists()) CharacterManager.CollectCharacter(_character);
        _character = Game.HasInstance()
            ? CharacterManager.InstantiateCharacter(Game.Character.GetId())
            : CharacterManager.InstantiateIngameCharacter();
        if (!_character.Exists()) return;
        _character.SetParentUiHolder(_characterHolder, isCentred: false);
        _character.InitUi();
        _character.ChangeShadowLayer(SortingLayer.ON_UI, 5);
        _character.ChangeHiddenFxLayer(SortingLayer.UI);
        ShowCharacter();
    }
}
