namespace Zorpa;

/// <summary>A switch for people who work without downloads. The game as it is played never has it on.</summary>
public static class ResourceDownloaderEditorModeSetting
{
    public const string kEditorLocalMode = "AssetBundlesEditorLocalMode";

    public static bool editorLocalMode { get => false; set { } }
}
