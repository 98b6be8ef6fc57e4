namespace Zorpa;

/// <summary>What the game asks of the machine it runs on.</summary>
[Later("local notifications, links and free space")]
public sealed class ZORPANative : Singleton<ZORPANative>
{
    public void NativeQuit() => Host.Quit();

    public double GetFreeDisk() => new DriveInfo(Host.Storage.Location).AvailableFreeSpace / 1024d / 1024;
}
