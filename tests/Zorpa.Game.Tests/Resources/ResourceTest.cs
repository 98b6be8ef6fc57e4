namespace Zorpa.Tests;

/// <summary>The game with content that a test writes itself: some came with the program, some was downloaded.</summary>
public abstract class ResourceTest : GameTest
{
    private readonly Downloads _downloads = new();

    protected ResourceTest() : base(Settings()) => Root = new Folder(Host.Settings.StorageFolder);

    protected Folder Root { get; }

    protected string DownloadFolder => Downloads.Folder;

    /// <summary>A bundle that came with the program. Texts that begin with &lt; are templates.</summary>
    protected void BuiltIn(string bundle, params (string Name, string Text)[] files) =>
        new Folder(Host.Settings.ContentFolder).Write($"bundles/{bundle}", Downloads.Pack(files));

    /// <summary>A bundle with the checksum that its list tells; <see cref="EndDownload"/> makes it known.</summary>
    protected void Download(string bundle, string[] needs, params (string Name, string Text)[] files) =>
        _downloads.Add(bundle, needs, files);

    protected void EndDownload() => _downloads.End();

    private static HostSettings Settings()
    {
        var folder = Path.Combine(Path.GetTempPath(), $"zorpa-{Guid.NewGuid():N}");
        return new HostSettings
        {
            Assemblies = [typeof(Game).Assembly, typeof(ResourceTest).Assembly],
            StorageFolder = folder,
            ContentFolder = Path.Combine(folder, "content"),
        };
    }
}
