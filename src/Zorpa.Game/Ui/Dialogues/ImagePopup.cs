namespace Zorpa;

/// <summary>A message with a picture of visitors who feel the way it is meant.</summary>
[Bundleable("Image Popup")]
public sealed partial class ImagePopup : BaseDialogue
{
    [Authored] private Area? _layoutGroupRect;

    private List<ImagePopupContentType>? _contentList;

    /// <summary>Without a word about the picture, the last one stays.</summary>
    public override void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        base.Init(table, okCallback, cancelCallback);
        _contentList ??= Object.FindAll<ImagePopupContentType>(withInactive: true);
        if (table.GetValue<string>(DialogueHash.DIALOGUE_TABLE_KEY_IMAGE_TYPE) is { } type)
            foreach (var content in _contentList) content.Object.IsActive = content.Type == type;
        _layoutGroupRect?.Rebuild();
    }
}
