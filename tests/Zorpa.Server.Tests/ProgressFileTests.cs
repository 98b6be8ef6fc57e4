/*
 * Runs a server on a database file in a folder of its own, then stops it, harms, copies or blocks
 * the file, and checks what the next server or sign-in makes of it. Play makes progress worth
 * keeping, Damage spoils a file, and Read starts a fresh server on a file and reports next stage
 * and churros. A new town stands at (3, 5); starting stage 3 takes it to (3, 4), and winning it to
 * (4, 5).
 */
using System.Net;
using PB.Home;
using PB.Stage;

namespace Zorpa.Backend.Tests;

/// <summary>What may happen to the file of all progress.</summary>
public sealed class ProgressFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zorpa-server").FullName;

    private string File => Path.Combine(_folder, "progress.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Progress_outlives_a_program_that_is_killed()
    {
        await using (var server = new TestServer(File))
        {
            var game = await server.LogIn();
            // The start has to be on the disk by the time it is answered, as the copy is taken
            // right after it.
            await game.Start(3);
            // What lies on the disk at this moment is all that a killed program leaves behind.
            foreach (var part in new[] { "", "-wal" }) System.IO.File.Copy(File + part, Path.Combine(_folder, $"killed.db{part}"));
            await game.End(3, PBGameEndRequest.Won);
        }
        // The copy was taken between start and win, so the churro is spent and stage 3 is still to
        // be won.
        Assert.Equal((3, 4), await Read("killed.db"));
        Assert.Equal((4, 5), await Read("progress.db"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(4096, 0)]
    [InlineData(5000, 0)]
    [InlineData(0, 100)]
    [InlineData(4096, 4096)]
    public async Task A_damaged_file_is_replaced_by_its_copy_and_the_player_hears_of_it(int whole, int broken)
    {
        await Play();
        Damage(File, whole, broken);

        await using (var server = new TestServer(File))
        {
            var game = await server.Connect();
            // The player hears of it through a refused sign-in. Read then signs in on a new server
            // and has to get through.
            Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.CopyTaken), await game.Try("platform/signin", TestGame.Guest));
        }
        Assert.Equal((4, 5), await Read("progress.db"));
    }

    [Fact]
    public async Task Without_a_good_copy_a_new_game_begins_and_the_old_file_stays()
    {
        await Play();
        Damage(File, 5000, 0);
        Damage(File + ".copy", 5000, 0);

        await using (var server = new TestServer(File))
        {
            var game = await server.Connect();
            Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.ProgressLost), await game.Try("platform/signin", TestGame.Guest));
        }
        Assert.Equal((3, 5), await Read("progress.db"));
        Assert.Equal(5000, new FileInfo(File + ".damaged").Length);
    }

    [Fact]
    public async Task One_program_plays_at_a_time()
    {
        // This server starts first but does not claim the file by that, since the other can still
        // log in. Disposing the other frees the file for the one that waits.
        await using var second = new TestServer(File);
        var waiting = await second.Connect();
        await using (var first = new TestServer(File))
        {
            await first.LogIn();
            Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.PlayedElsewhere), await waiting.Try("platform/signin", TestGame.Guest));
        }
        Assert.Equal(HttpStatusCode.OK, (await waiting.Send("platform/signin", TestGame.Guest.ToByte())).Status);
    }

    [Fact]
    public async Task Where_nothing_can_be_kept_the_player_is_told_and_can_try_again()
    {
        var taken = Path.Combine(_folder, "taken");
        // An ordinary file where a folder is needed makes the path impossible until it is deleted.
        // The same server must then succeed without a restart.
        await System.IO.File.WriteAllTextAsync(taken, "");
        await using var server = new TestServer(Path.Combine(taken, "progress.db"));
        var game = await server.Connect();

        Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.NotKept), await game.Try("platform/signin", TestGame.Guest));
        System.IO.File.Delete(taken);
        Assert.Equal(HttpStatusCode.OK, (await game.Send("platform/signin", TestGame.Guest.ToByte())).Status);
    }

    private async Task Play()
    {
        await using var server = new TestServer(File);
        var game = await server.LogIn();
        await game.Start(3);
        await game.End(3, PBGameEndRequest.Won);
    }

    private async Task<(int NextStage, int Churros)> Read(string name)
    {
        await using var server = new TestServer(Path.Combine(_folder, name));
        var game = await server.LogIn();
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        return (home.NextStageNo, home.Churros);
    }

    /// <summary>Leaves so many bytes as they are and so many that mean nothing, and cuts off the rest.</summary>
    private static void Damage(string path, int whole, int broken)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite);
        file.SetLength(whole);
        // Without this the broken bytes would be written from position 0, over the good ones. With
        // 4096 and 4096 the file ends up 8192 bytes long, its first half untouched.
        file.Position = whole;
        file.Write(Enumerable.Repeat((byte)'?', broken).ToArray());
    }
}
