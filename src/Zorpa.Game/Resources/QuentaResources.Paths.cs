namespace Zorpa;

/// <summary>Where sounds and films lie.</summary>
public static partial class QuentaResources
{
    private const string Films = "Video";

    /// <summary>Downloaded sound banks and their listings.</summary>
    public static string GetDownloadSoundPath() => $"{ResourceHelper.DefaultStoragePath()}/{ResourceConst.SOUND_FOLDER}";

    /// <summary>The sound banks that came with the program.</summary>
    public static string GetInitSoundPath() => $"{Host.Current.Settings.ContentFolder}/bundles/{SoundBanks.Folder}";

    public static string GetResourceSoundPath() => $"bundles/{ResourceConst.SOUND_FOLDER}";

    public static string GetVideoPath(string videoName) =>
        new Folder(ResourceHelper.DefaultStoragePath()).Find($"{Films}/{videoName}.mp4");

    public static bool ExistVideo(string videoName) => File.Exists(GetVideoPath(videoName));
}
