namespace Zorpa;

/// <summary>Offers to link the account with a messenger or Facebook, and shows what the player gets for it.</summary>
public sealed partial class MigrationDialogue : BaseDialogue
{
    [Authored] private Image? _rewardImage;
    [Authored] private Text? _rewardCount;
    [Authored] private Button? _vessaProviderButton;
    [Authored] private Button? _facebookProviderButton;
    [Authored] private Area? _contents;

    private Action? _linkedCallback;

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        _linkedCallback = okCallback;
        _vessaProviderButton?.Object.IsActive = IsWanted(table, DialogueHash.DIALOGUE_TABLE_KEY_SHOW_VESSA_PROVIDER);
        _facebookProviderButton?.Object.IsActive =
            Setting.IsFacebookOn && IsWanted(table, DialogueHash.DIALOGUE_TABLE_KEY_SHOW_FACEBOOK_PROVIDER);
        ShowReward(
            table.GetValue<string>(DialogueHash.DIALOGUE_TABLE_KEY_REWARD_ID),
            table.GetValue<int>(DialogueHash.DIALOGUE_TABLE_KEY_REWARD_COUNT));
        _contents?.Rebuild();
    }

    public void OnClickVessa() => Link("#warning_option_account_change_guest_vessa", OstrelManager.MigrateToVESSA);

    public void OnClickFacebook() => Link("#warning_option_account_change_guest_fb", OstrelManager.MigrateToFacebook);

    protected override void OnCreated()
    {
        base.OnCreated();
        _vessaProviderButton?.Clicked += OnClickVessa;
        _facebookProviderButton?.Clicked += OnClickFacebook;
    }

    private void ShowReward(string? itemId, int count)
    {
        if (!_rewardImage.Exists() || !_rewardCount.Exists()) return;
        var item = itemId is null ? null : MasterData.GetItem(itemId);
        _rewardImage.Object.IsActive = _rewardCount.Object.IsActive = item is not null;
        if (item is null) return;
        _rewardImage.Sprite = QuentaResources.Thumbnail(item, count);
        _rewardCount.Value = $"X{count}";
    }

    /// <summary>A guest hears first what becomes of the present account.</summary>
    private void Link(string guestWarning, Action migrate)
    {
        SoundManager.PlayButtonGlobalDefault();
        if (OstrelManager.IsSocialAccounts) Go();
        else Dialogue.Show<BaseDialogue>(Dialogue.Table(DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, guestWarning), Go, null);

        void Go()
        {
            Dialogue.Close(this);
            migrate();
            _linkedCallback?.Invoke();
        }
    }
}
