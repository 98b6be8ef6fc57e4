/*
 * Shows both sets of data side by side and hands the chosen option to the callback from the
 * options table. A click on a section marks it and opens a second message, the question, and only
 * agreeing there closes this box and calls back. While that question is open, further choices and
 * the close button do nothing. The question lies in the shared BaseDialogue box, so _confirm
 * serves to tell it from other messages shown there.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>The account that signs in has data already, so the player says which is to stay: the device's or the account's.</summary>
public sealed partial class DataMigrationDialogue : BaseDialogue
{
    [Authored] private Text? _deviceStageNo;
    [Authored] private Text? _deviceCoin;
    [Authored] private Text? _deviceRuby;
    [Authored] private Text? _accountStageNo;
    [Authored] private Text? _accountCoin;
    [Authored] private Text? _accountRuby;
    [Authored] private SceneObject? _vessaAccountTitle;
    [Authored] private SceneObject? _facebookAccountTitle;
    [Authored] private Button? _topSection;
    [Authored] private Button? _bottomSection;
    [Authored] private SceneObject? _topSelect;
    [Authored] private SceneObject? _bottomSelect;

    private AuthManager.AuthUserDataMigrationHandlerCallbackDelegate? _migrationCallback;

    /// <summary>Asks whether the choice is meant.</summary>
    private BaseDialogue? _question;

    /// <summary>
    /// The very delegate given to the question; IsAsking compares it with the one that the shared
    /// box holds now.
    /// </summary>
    private Action? _confirm;

    /// <summary>A choice was made and is not confirmed yet.</summary>
    private bool IsWaitingMigration => _question.Exists() && _confirm is not null && _question.IsAsking(_confirm);

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        // Goes first, since it sets every text in the box anew while localising; the counts are
        // written after that.
        base.Init(table, okCallback, cancelCallback);
        Show(_deviceStageNo, DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_STAGE_NO);
        Show(_deviceCoin, DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_COIN);
        Show(_deviceRuby, DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_RUBY);
        Show(_accountStageNo, DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_STAGE_NO);
        Show(_accountCoin, DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_COIN);
        Show(_accountRuby, DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_RUBY);
        var isVessa = table.GetValue<bool>(DialogueHash.DIALOGUE_TABLE_KEY_IS_VESSA_ACCOUNT);
        _vessaAccountTitle?.IsActive = isVessa;
        _facebookAccountTitle?.IsActive = !isVessa;
        _migrationCallback = table.GetValue<AuthManager.AuthUserDataMigrationHandlerCallbackDelegate>(
            DialogueHash.DIALOGUE_TABLE_KEY_MIGRATION_ACCOUNT_ACTION);
        // It was about other towns.
        if (IsWaitingMigration) Dialogue.Close(_question!);
        // The box is used again, so a mark from its last showing has to go.
        Mark(null);
        LoadingManager.HideServerConnectEffect();

        void Show(Text? text, string key)
        {
            text?.Value = StringHelper.Format("{0}", table.GetValue(key));
        }
    }

    /// <summary>Keeps the data of the device.</summary>
    public void OnClickTopSection() => Choose(_topSelect, AuthUserDataMigrationOption.AuthMigrateCurrentUserData);

    /// <summary>Loads the data of the account.</summary>
    public void OnClickBottomSection() => Choose(_bottomSelect, AuthUserDataMigrationOption.AuthLoadExistingUserData);

    public override void OnClickCancel()
    {
        // Also reached from the close button, which the base wires to this virtual method.
        if (!IsWaitingMigration) base.OnClickCancel();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _topSection?.Clicked += OnClickTopSection;
        _bottomSection?.Clicked += OnClickBottomSection;
    }

    /// <summary>The other data will be gone for good, so this is asked twice.</summary>
    private void Choose(SceneObject? mark, AuthUserDataMigrationOption option)
    {
        if (IsWaitingMigration) return;
        Mark(mark);
        // Made anew for each choice with its option captured, so it never equals the callback of
        // another message.
        _confirm = () =>
        {
            // Closing goes first: there is one box of this kind, so closing it after the callback
            // would also take away a choice that the callback had just shown.
            Dialogue.Close(this);
            _migrationCallback?.Invoke(option);
        };
        // Null when the box can't be shown; then nothing counts as waiting and the player can
        // choose again.
        _question = Dialogue.Show<BaseDialogue>(
            Dialogue.Table(
                DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_account_msg3",
                DialogueHash.DIALOGUE_TABLE_KEY_USE_CAUTION, true),
            _confirm,
            null);
    }

    /// <summary>
    /// At most one mark stays lit: the top one as argument lights it and turns the bottom one off,
    /// and null turns off both.
    /// </summary>
    private void Mark(SceneObject? chosen)
    {
        _topSelect?.IsActive = _topSelect == chosen;
        _bottomSelect?.IsActive = _bottomSelect == chosen;
    }
}
