using PB.Item;

namespace Zorpa;

/// <summary>Offers to play on when no balls are left. Whoever opened it gets exactly one answer.</summary>
[Bundleable("Ingame_P_Continue")]
public partial class ContinuePopup : BasePopup
{
    [Authored] private CharacterHolder _characterHolder = null!;

    /// <summary>The goals are nearly met: darkens all but those, and the friend who hopes.</summary>
    [Authored] private SceneObject _dimmed = null!;

    /// <summary>Says how things stand, until the second step asks instead.</summary>
    [Authored] private Text _descText = null!;

    [Authored] private Text _depthText = null!;

    protected PBIngameProductInfo _productInfo = new();
    private Action<bool, int>? _callback;

    public void SetContinueItem(PBIngameProductInfo product)
    {
        SoundManager.OnContinueFilter();
        _productInfo = product;
        _purchase.Forget();
        _currentMissionHolder = _missions.ShowProgress();
        _characterHolder.ShowPlaying();
        ShowCharacter();
        PlayAnimation("Default");
        _dimmed.IsActive = false;
        _depthText.Value = "";
        ShowOffer();
        SetCloseDepth();
        ShowWallet();
    }

    /// <summary>Hears whether the player goes on, and with how many more balls.</summary>
    public void SetCallback(Action<bool, int> callback) => _callback = callback;

    public void HideCharacter() => _characterHolder.SetSeen(false);

    public void ShowCharacter()
    {
        _characterHolder.SetSeen(true);
        _characterHolder.Play("In_Idle_Noball_Danger");
    }

    /// <summary>The same offer in another form, which gives the answer from now on.</summary>
    protected void HandOverTo(ContinuePopup? other)
    {
        if (_callback is not { } callback) return;
        if (!other.Exists())
        {
            GiveUp();
            return;
        }
        _callback = null;
        UIManager.Close(this);
        other.SetContinueItem(_productInfo);
        other.SetCallback(callback);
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
}
