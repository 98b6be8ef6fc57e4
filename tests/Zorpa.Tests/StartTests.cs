/*
 * Covers settings, stage wishes and the damage notice around the start of a game. Tests that need
 * a Host get one from Open, which stores into a temporary folder; xUnit creates and disposes an
 * instance per test case, so nothing stored there carries over.
 */
namespace Zorpa.Tests;

public sealed class StartTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zorpa-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Progress_lies_in_the_players_home_before_the_system_has_a_folder_for_it()
    {
        // Systems that don't know this variable have that folder from the beginning.
        using var _ = new Surroundings(Path.Combine(_folder, "none"), "XDG_DATA_HOME");
        Assert.True(Path.IsPathRooted(PlaySettings.Read([]).Storage));
    }

    [Fact]
    public void Only_stages_that_exist_can_be_wished_for()
    {
        using var host = Open(new HostSettings().ContentFolder);
        PlayCommand.Wish(host, 12);
        foreach (var stage in new[] { -1, 99 })
            Assert.Contains("a number from 0 to ", Assert.Throws<UsageException>(() => PlayCommand.Wish(host, stage)).Message);
        // The refused wishes for -1 and 99 must leave the earlier 12 standing.
        Assert.Equal(12, host.Service<StageWish>().Stage);
    }

    [Fact]
    public void Only_built_content_can_be_offered()
    {
        var built = new HostSettings().ContentFolder;
        Assert.Equal(built, PlaySettings.Read(["--offer", built]).Offer);
        // The folder exists but is empty, so existing alone is not enough to be offered.
        Assert.Contains("no built content", Assert.Throws<UsageException>(() => PlaySettings.Read(["--offer", _folder])).Message);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Damaged_files_can_be_told_of_without_any_file(bool hasBegun)
    {
        using var host = Open(_folder);
        if (hasBegun) new SceneObject("Camera").Add<Camera>();
        DamageNotice.Show(host);
        host.Step();
        Assert.StartsWith("Some of the game's files are damaged.", host.Scenes.Find<Text>()!.Value);

        host.Tap(host.Display.Size / 2);
        host.Step();
        // With a camera in the scene, the tap removes the notice and the host runs on; without
        // one, the notice stays and the host quits.
        Assert.Equal((hasBegun, !hasBegun), (!host.Scenes.Find<Text>().Exists(), host.IsQuitting));
    }

    private Host Open(string content) => new(new HostSettings { ContentFolder = content, StorageFolder = _folder });
}
