/*
 * Adds the download size and a closing text to a titled message, all read from the same table.
 */
namespace Zorpa;

/// <summary>Asks before something is downloaded, and tells how much it is.</summary>
public sealed partial class ResourceConfirmDialogue : MessageDialogue
{
    [Authored] private Text? _resourceSize;
    [Authored] private Text? _bottomText;
    [Authored] private Area? _layoutGroupRect;

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        DownloadSize.Show(_resourceSize, table);
        ShowText(_bottomText, table, DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT);
        // The texts come first, so that the layout is measured with their new lengths.
        _layoutGroupRect?.Rebuild();
    }
}
