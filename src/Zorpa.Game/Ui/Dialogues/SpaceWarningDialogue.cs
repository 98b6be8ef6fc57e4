/*
 * Fills in a title and the size of the download, then lays the whole dialogue out anew. The title
 * is handled here, since BaseDialogue is extended directly and not MessageDialogue.
 */
namespace Zorpa;

/// <summary>The device has too little room for a download.</summary>
public sealed partial class SpaceWarningDialogue : BaseDialogue
{
    [Authored] private Text? _titleText;
    [Authored] private Text? _resourceSize;

    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        ShowText(_titleText, table, DialogueHash.DIALOGUE_TABLE_KEY_TITLE);
        DownloadSize.Show(_resourceSize, table);
        Object.Area?.Rebuild();
    }
}
