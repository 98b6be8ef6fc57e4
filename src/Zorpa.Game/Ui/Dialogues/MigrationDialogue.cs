/*
 * Fills a dialogue with a reward and up to two provider buttons, and starts the migration that the
 * player picks. Offer builds the table, Init turns it into what is seen and keeps the callback,
 * and both buttons end in Link. Link asks a guest to confirm first, then closes the dialogue,
 * migrates and calls back.
 */
using static Zorpa.DialogueHash;

namespace Zorpa;

/// <summary>Offers to link the account with a messenger or Facebook, and shows what the player gets for it.</summary>
public sealed partial class MigrationDialogue : BaseDialogue
{
    [Authored] private Image? _rewardImage;
    [Authored] private Text? _rewardCount;
    [Authored] private Button? _vessaProviderButton;
    [Authored] private Button? _facebookProviderButton;
    [Authored] private Area? _contents;

    /// <summary>
    /// Kept from Init, because Link runs it after a provider button and not after OK.
    /// </summary>
    private Action? _linkedCallback;

    /// <summary>For a guest who wants more than guests can have.</summary>
    /// <param name="isForMessenger">Other accounts wouldn't help.</param>
    public static void Offer(string description = "#ui_friends_guest_msg2", bool isForMessenger = false) => Dialogue.Show<MigrationDialogue>(Dialogue.Table(
        DIALOGUE_TABLE_KEY_REWARD_ID, Config.LOGIN_CONNECT_REWARD,
        DIALOGUE_TABLE_KEY_REWARD_COUNT, Config.LOGIN_CONNECT_REWARD_COUNT,
        DIALOGUE_TABLE_KEY_DESCRIPTION, description,
        DIALOGUE_TABLE_KEY_SHOW_FACEBOOK_PROVIDER, !isForMessenger,
        DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON, false));

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        _linkedCallback = okCallback;
        _vessaProviderButton?.Object.IsActive = IsWanted(table, DIALOGUE_TABLE_KEY_SHOW_VESSA_PROVIDER);
        // Both must agree: the setting can hide Facebook even if the table asks for it.
        _facebookProviderButton?.Object.IsActive =
            Setting.IsFacebookOn && IsWanted(table, DIALOGUE_TABLE_KEY_SHOW_FACEBOOK_PROVIDER);
        ShowReward(
            table.GetValue<string>(DIALOGUE_TABLE_KEY_REWARD_ID),
            table.GetValue<int>(DIALOGUE_TABLE_KEY_REWARD_COUNT));
        // Comes last, when it is settled which parts are shown.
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
        // Image and count go together: if either is missing, neither is touched.
        if (!_rewardImage.Exists() || !_rewardCount.Exists()) return;
        var item = itemId is null ? null : MasterData.GetItem(itemId);
        // No id, or an id without an item, hides both, so no reward of an earlier table remains.
        _rewardImage.Object.IsActive = _rewardCount.Object.IsActive = item is not null;
        if (item is null) return;
        _rewardImage.Sprite = QuentaResources.Thumbnail(item, count);
        // A count of 30 reads "X30".
        _rewardCount.Value = $"X{count}";
    }

    /// <summary>A guest hears first what becomes of the present account.</summary>
    private void Link(string guestWarning, Action migrate)
    {
        SoundManager.PlayButtonGlobalDefault();
        // A guest's dialogue stays open below the warning until Go runs.
        if (OstrelManager.IsSocialAccounts) Go();
        else Dialogue.Show<BaseDialogue>(Dialogue.Message(guestWarning), Go);

        void Go()
        {
            // Closed before the migration starts; the callback follows as soon as migrate returns.
            Dialogue.Close(this);
            migrate();
            _linkedCallback?.Invoke();
        }
    }
}
