namespace Zorpa;

[Later("the catalogue")]
public static partial class QuentaResources
{
    /// <summary>Downloaded sound banks and their listings.</summary>
    public static string GetDownloadSoundPath() => $"{Host.Current.Storage.Location}/ResourceManager/AssetAndroid/Sound";

    /// <summary>The sound banks that came with the program.</summary>
    public static string GetInitSoundPath() => $"{Host.Current.Settings.ContentFolder}/bundles/{SoundBanks.Folder}";
}
