/*
 * Shows a title, a text and a bottom text, with either the OK button or a continue button. Both
 * buttons end in OnClickOk, so callers get the same callback.
 */
namespace Zorpa;

/// <summary>Something to think about before going on.</summary>
public sealed partial class WarningDialogue : BaseDialogue
{
    [Authored] private Text? _titleText;
    [Authored] private Text? _bottomText;

    /// <summary>Does what the OK button would do in its place.</summary>
    [Authored] private Button? _continueButton;

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        ShowText(_titleText, table, DialogueHash.DIALOGUE_TABLE_KEY_TITLE);
        ShowText(_bottomText, table, DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT);
        var isContinue = table.GetValue<bool>(DialogueHash.DIALOGUE_TABLE_KEY_IS_CONTINUE);
        _continueButton?.Object.IsActive = isContinue;
        // Runs after base.Init to have the last word on the OK button, but only if the table has
        // the key: true hides it, false shows it.
        if (table.HasKey(DialogueHash.DIALOGUE_TABLE_KEY_IS_CONTINUE)) _okButton?.Object.IsActive = !isContinue;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _continueButton?.Clicked += OnClickOk;
    }
}
