namespace Zorpa;

/// <summary>
/// What a dialogue is to say and to offer, by name. Texts are keys, except for the label of the OK button, which is shown
/// as it is.
/// </summary>
public sealed class DialogueHash : OptionTable
{
    public const string DIALOGUE_TABLE_KEY_DESCRIPTION = "dscription";
    public const string DIALOGUE_TABLE_KEY_TITLE = "title";
    public const string DIALOGUE_TABLE_KEY_BOTTOM_TEXT = "bottomText";
    public const string DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT = "okButtonText";

    /// <summary>Whatever its name says: true shows the button, false hides it.</summary>
    public const string DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON = "hideXButton";

    /// <inheritdoc cref="DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON"/>
    public const string DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON = "hideOkButton";

    public const string DIALOGUE_TABLE_KEY_USE_CAUTION = "useCaution";

    /// <summary>The OK button does its work, and the dialogue stays open.</summary>
    public const string DIALOGUE_TABLE_KEY_DONT_CLOSE_OK_BUTTON = "dontCloseOkButton";

    /// <summary>One of the pictures of <see cref="ImagePopup"/>, which <see cref="Dialogue.Picture"/> lists.</summary>
    public const string DIALOGUE_TABLE_KEY_IMAGE_TYPE = "imageType";

    /// <summary>A button that continues in place of the OK button.</summary>
    public const string DIALOGUE_TABLE_KEY_IS_CONTINUE = "isContinue";

    /// <summary>Megabytes, as a double.</summary>
    public const string DIALOGUE_TABLE_KEY_RESOURCE_SIZE = "resourceSize";

    public const string DIALOGUE_TABLE_KEY_REWARD_ID = "reward";
    public const string DIALOGUE_TABLE_KEY_REWARD_COUNT = "rewardCount";
    public const string DIALOGUE_TABLE_KEY_SHOW_VESSA_PROVIDER = "showVessaProvider";
    public const string DIALOGUE_TABLE_KEY_SHOW_FACEBOOK_PROVIDER = "showFacebookProvider";
    public const string DIALOGUE_TABLE_KEY_DEVICE_STAGE_NO = "deviceStageNo";

    /// <summary>A long, unlike the coins of an account.</summary>
    public const string DIALOGUE_TABLE_KEY_DEVICE_COIN = "deviceCoin";

    /// <summary>A long, unlike the rubies of an account.</summary>
    public const string DIALOGUE_TABLE_KEY_DEVICE_RUBY = "deviceRuby";

    public const string DIALOGUE_TABLE_KEY_ACCOUNT_STAGE_NO = "accountStageNo";
    public const string DIALOGUE_TABLE_KEY_ACCOUNT_COIN = "accountCoin";
    public const string DIALOGUE_TABLE_KEY_ACCOUNT_RUBY = "accountRuby";

    /// <summary>False for an account of Facebook.</summary>
    public const string DIALOGUE_TABLE_KEY_IS_VESSA_ACCOUNT = "isVessaAccount";

    /// <summary>Gets the player's choice.</summary>
    public const string DIALOGUE_TABLE_KEY_MIGRATION_ACCOUNT_ACTION = "migrationAccountAction";

    public DialogueHash() { }

    public DialogueHash(int capacity) : base(capacity) { }
}
