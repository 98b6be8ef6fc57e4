using System.IO.Compression;

namespace Zorpa.ContentBuild;

/// <summary>Puts a bundle together: files, atlases with their sprites, and what another bundle already holds.</summary>
internal sealed class BundleWriter
{
    /// <summary>The same content gives the same file, byte for byte, so that nobody downloads it twice.</summary>
    private static readonly DateTimeOffset AnyTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly List<BundledFile> _files = [];
    private readonly List<BundledAtlas> _atlases = [];
    private readonly List<BundledSprite> _sprites = [];
    private readonly Dictionary<(string Kind, string Name), string> _claimed = [];
    private readonly MemoryStream _memory = new();
    private readonly ZipArchive _archive;

    public BundleWriter() => _archive = new ZipArchive(_memory, ZipArchiveMode.Create, leaveOpen: true);

    /// <param name="source">The file that a person would edit.</param>
    public void AddFile(string kind, string name, string source, ReadOnlySpan<byte> bytes)
    {
        Claim(kind, name, source);
        var file = BundledFile.Of(kind, name, source, bytes);
        _files.Add(file);
        Write(file.File, bytes);
    }

    /// <summary>Takes in the picture of an atlas and tells its number.</summary>
    public int AddAtlas(ReadOnlySpan<byte> png, float scale)
    {
        var atlas = new BundledAtlas($"atlas{_atlases.Count}.png", scale);
        _atlases.Add(atlas);
        Write(atlas.File, png);
        return _atlases.Count - 1;
    }

    public void AddSprite(BundledSprite sprite, string source)
    {
        Claim(SourceAsset.Picture, sprite.Name, source);
        _sprites.Add(sprite);
    }

    /// <summary>Everything of a bundle of pictures. It comes first, because sprites name their atlas by its number.</summary>
    public void AddPictures(byte[] bundle)
    {
        using var archive = new ZipArchive(new MemoryStream(bundle));
        using var stream = archive.GetEntry(BundleManifest.FileName)!.Open();
        var manifest = BundleManifest.Read(stream);
        foreach (var file in manifest.Files) Claim(file.Kind, file.Name, file.Source);
        _files.AddRange(manifest.Files);
        _atlases.AddRange(manifest.Atlases);
        _sprites.AddRange(manifest.Sprites);
        foreach (var entry in archive.Entries.Where(entry => entry.Name != BundleManifest.FileName))
        {
            var bytes = new byte[entry.Length];
            using (var content = entry.Open()) content.ReadExactly(bytes);
            Write(entry.FullName, bytes);
        }
    }

    public byte[] Finish()
    {
        using var manifest = new MemoryStream();
        new BundleManifest { Files = _files, Atlases = _atlases, Sprites = _sprites }.Write(manifest);
        Write(BundleManifest.FileName, manifest.ToArray());
        _archive.Dispose();
        return _memory.ToArray();
    }

    private void Claim(string kind, string name, string source)
    {
        if (_claimed.TryAdd((kind, name), source)) return;
        var other = _claimed[(kind, name)];
        throw new ContentException(source, 1, $"\"{name}\" is there twice{(other == source ? "" : $", also in {other}")}.");
    }

    /// <summary>Pictures are packed already, and open faster when they are not packed again.</summary>
    private void Write(string name, ReadOnlySpan<byte> bytes)
    {
        var isPacked = name.EndsWith(".png") || name.StartsWith($"{SourceAsset.Sound}/");
        var entry = _archive.CreateEntry(name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
        entry.LastWriteTime = AnyTime;
        using var stream = entry.Open();
        stream.Write(bytes);
    }
}
