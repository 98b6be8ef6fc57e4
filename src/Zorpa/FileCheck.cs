namespace Zorpa;

/// <summary>Looks through the files that came with the game while the player already sees it, and tells of damaged ones.</summary>
internal static class FileCheck
{
    public static void Start(Host host) => Task.Factory.StartNew(() => Run(host), TaskCreationOptions.LongRunning);

    private static void Run(Host host)
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        var damaged = BundleCheck.Run(host);
        if (damaged.Count == 0) return;
        host.Post(() =>
        {
            host.Log.Error(null, $"Damaged or missing: {string.Join(", ", damaged)}. "
                + $"Install the game again, or delete what is in {host.Settings.ContentFolder} and build it anew.");
            DamageNotice.Show(host);
        });
    }
}
