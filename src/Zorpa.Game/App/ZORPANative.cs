namespace Zorpa;

/// <summary>What the game asks of the machine it runs on. Computers let it do all that it needs, so it asks for no permissions.</summary>
public sealed class ZORPANative : Singleton<ZORPANative>
{
    private const double Megabyte = 1 << 20;

    private string _deeplink = "";

    public void NativeQuit() => Host.Quit();

    /// <summary>Megabytes that this user may still fill where the game keeps its files.</summary>
    public double GetFreeDisk()
    {
        // The folder itself comes with the first file.
        var folder = new DirectoryInfo(Host.Storage.Location);
        while (folder is { Exists: false, Parent: { } parent }) folder = parent;
        return new DriveInfo(folder.FullName).AvailableFreeSpace / Megabyte;
    }

    /// <summary>The link that led into the game, for whoever asks first. Empty from then on, and without one.</summary>
    public string getDeeplink()
    {
        (var link, _deeplink) = (_deeplink, "");
        return link;
    }

    /// <summary>For orders, which never told it.</summary>
    public string GetAppVersion() => "";

    public string ImportString() => Host.Clipboard.Text;

    public void ExportString(string text) => Host.Clipboard.Text = text;

    protected override void OnCreated() => _deeplink = Host.Settings.Link;
}
