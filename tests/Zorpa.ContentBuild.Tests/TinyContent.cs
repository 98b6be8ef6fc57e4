using System.Numerics;

namespace Zorpa.ContentBuild.Tests;

/// <summary>A content folder with just what a test needs, and the game that opens what was built from it.</summary>
public abstract class TinyContent : IDisposable
{
    private readonly List<Host> _hosts = [];

    protected TinyContent() => Write("art/sizes.json", """{ "kit": { "scale": 0.5, "sliced": 1, "air": 6 }, "people": { "scale": 1 } }""");

    protected Folder Root { get; } = new(Directory.CreateTempSubdirectory("zorpa-").FullName);
    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        foreach (var host in _hosts) host.Dispose();
        Directory.Delete(Root.Location, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected void Write(string name, string text) => Root.Write("content/" + name, System.Text.Encoding.UTF8.GetBytes(text));

    protected void WriteSvg(string name, string size, string inside, string attributes = "") =>
        Write($"art/{name}.svg", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {size}" {attributes}>{inside}</svg>""");

    /// <summary>Everything that can't be built, as "file(line): problem".</summary>
    protected IReadOnlyList<string> TryBuild(string output = "built") =>
        [.. Builder.Run(Root.Find("content"), Root.Find(output), Root.Find("cache")).Select(fault => fault.Message)];

    protected void Build(string output = "built") => Assert.Empty(TryBuild(output));

    protected Host Open(string output = "built", string language = "en")
    {
        var host = new Host(new HostSettings
        {
            ContentFolder = Root.Find(output),
            Language = language,
        });
        host.Log.Written += (_, text) => Logged.Add(text);
        _hosts.Add(host);
        return host;
    }

    /// <summary>What a host shows, with the world's origin in the middle.</summary>
    protected static Picture See(Host host)
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -10);
        host.Step();
        return host.Picture();
    }

    /// <summary>The files that a build writes after something was done, without the lists that tell of all the others.</summary>
    protected List<string> ChangedBy(Action change)
    {
        var old = DateTime.UnixEpoch;
        foreach (var file in Outputs()) File.SetLastWriteTimeUtc(file, old);
        change();
        Build();
        return [.. Outputs().Where(file => File.GetLastWriteTimeUtc(file) != old)
            .Select(file => Path.GetRelativePath(Root.Location, file).Replace('\\', '/'))];
    }

    private List<string> Outputs() =>
        [.. new[] { "built", "cache" }
            .SelectMany(folder => Directory.GetFiles(Root.Find(folder), "*", SearchOption.AllDirectories))
            .Where(file => !file.EndsWith("ledger") && !file.EndsWith(".lz4") && !file.StartsWith(Root.Find("cache/offer"))).Order(StringComparer.Ordinal)];
}
