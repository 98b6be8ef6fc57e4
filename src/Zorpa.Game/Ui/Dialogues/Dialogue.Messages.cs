using static Zorpa.DialogueHash;

namespace Zorpa;

/// <summary>The usual messages. Who shows one of these has no option to name.</summary>
public static partial class Dialogue
{
    /// <summary>With a button to agree and one to close.</summary>
    public static DialogueHash? Message(string text) => Table(DIALOGUE_TABLE_KEY_DESCRIPTION, text);

    /// <summary>There is nothing to decide, only something to know.</summary>
    public static DialogueHash? Notice(string text) =>
        Table(DIALOGUE_TABLE_KEY_DESCRIPTION, text, DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false);

    /// <summary>Who agrees can't go back.</summary>
    public static DialogueHash? Caution(string text) => Table(DIALOGUE_TABLE_KEY_DESCRIPTION, text, DIALOGUE_TABLE_KEY_USE_CAUTION, true);

    /// <summary>For an <see cref="ImagePopup"/>, with one of its pictures: Sad, Happy, Try, NoCash or Wenri.</summary>
    public static DialogueHash? Picture(string picture, string text) =>
        Table(DIALOGUE_TABLE_KEY_DESCRIPTION, text, DIALOGUE_TABLE_KEY_IMAGE_TYPE, picture);

    /// <summary>For an <see cref="ImagePopup"/> that tells what went wrong.</summary>
    public static DialogueHash? BadNews(string text) => Table(
        DIALOGUE_TABLE_KEY_DESCRIPTION, text,
        DIALOGUE_TABLE_KEY_IMAGE_TYPE, "Sad",
        DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false);

    /// <summary>For an <see cref="ImagePopup"/> that tells what went wrong; to agree is to try again.</summary>
    public static DialogueHash? TryAgain(string text) => Table(
        DIALOGUE_TABLE_KEY_DESCRIPTION, text,
        DIALOGUE_TABLE_KEY_IMAGE_TYPE, "Sad",
        DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, Localizator.ToLocalString("#ui_btn_retry"));
}
