/*
 * Adds a translated title to what BaseDialogue fills in from the table.
 */
namespace Zorpa;

/// <summary>A message with a title.</summary>
public partial class MessageDialogue : BaseDialogue
{
    [Authored] private Text? _title;

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        // Without a title in the table, the text keeps what it had.
        if (table.GetValue<string>(DialogueHash.DIALOGUE_TABLE_KEY_TITLE) is { } title)
            _title?.Value = Localizator.ToLocalString(title);
    }
}
