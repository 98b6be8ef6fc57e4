/*
 * Checks the journals that the log and analytics services keep in the logs folder. Lines go in
 * through calls to the services, and the host is disposed before a journal is read, so the tests
 * see its final state.
 */
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class LogTests : LocalServerTest
{
    public LogTests() => StartPlatform();

    private string Logs => Host.Storage.Find("logs");

    [Fact]
    public void Files_stay_small_and_few_and_end_with_the_newest_line()
    {
        // 900 lines of 10,000 characters make about 9 MB, more than four files of at most 1.1 MB
        // can hold, so old lines have to go while the newest stays.
        for (var i = 0; i < 900; i++) Send(VulmServiceLogType.VulmServiceLogInfo, "", new string('x', 10_000));
        Send(VulmServiceLogType.VulmServiceLogDebug, "REQUEST_FAIL", "two\nlines");
        Host.Dispose();

        var files = Directory.GetFiles(Logs);
        Assert.Equal(4, files.Length);
        Assert.All(files, file => Assert.InRange(new FileInfo(file).Length, 1, 1_100_000));
        // The line break becomes " | ", which keeps an entry on one line, and the empty last
        // argument leaves the closing tab.
        Assert.EndsWith("Z\tDebug\tZORPA\tREQUEST_FAIL\ttwo | lines\t", File.ReadLines(Path.Combine(Logs, "game.log")).Last());
    }

    [Fact]
    public void A_folder_that_cannot_be_written_stops_nobody()
    {
        // A plain file takes the folder's name, so no journal can be created inside it.
        Host.Storage.Write("logs", "taken"u8);
        Send(VulmServiceLogType.VulmServiceLogError, "", "lost");
        Host.Dispose();
        Assert.Empty(Logged);
    }

    [Fact]
    public void Events_go_when_their_queue_is_flushed()
    {
        var events = ServiceManager.getInstance().getService<BrenixService>()!;
        events.trackSequentialEvent("SPLASH", "INFLOW_SEQUENTIAL", new StringStringMap { ["a"] = "b" });
        // This waits in another queue, which neither the flush below nor Dispose writes out, hence
        // the single line.
        events.trackCustomizedEvent("never", "flushed");
        events.flushSequentialEvents();
        Host.Dispose();
        Assert.EndsWith("Z\tsequential\tSPLASH\tINFLOW_SEQUENTIAL\ta=b", Assert.Single(File.ReadAllLines(Path.Combine(Logs, "analytics.log"))));
    }

    private static void Send(VulmServiceLogType level, string code, string message) =>
        ServiceManager.getInstance().getService<VulmService>()!.sendVulmLog(level, "ZORPA", code, message, "");
}
