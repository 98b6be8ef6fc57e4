namespace Zorpa;

/// <summary>
/// What came with the program, by the lists that the content build wrote beside it. Nobody downloads what is here already.
/// </summary>
internal sealed class BuiltInLists
{
    private static readonly string[] Lists =
        [ResourceConst.RESOURCE_ASSETBUNDLE_COMPRESSED_FILE_NAME, ResourceConst.RESOURCE_NONASSETBUNDLE_COMPRESSED_FILE_NAME];

    private readonly Dictionary<string, ResourceInfo> _files = [];

    public BuiltInLists()
    {
        var folder = new Folder(Host.Current.Settings.ContentFolder);
        foreach (var frame in Lists.Select(folder.Read).OfType<byte[]>())
        {
            // Either list alone changes it.
            Mark = Mark * 31 + ResourceList.ChecksumOf(new MemoryStream(frame));
            try
            {
                using var text = new MemoryStream();
                LZ4FrameReader.Decode(new MemoryStream(frame), text);
                foreach (var (name, file) in ResourceList.Read(text)) _files[name] = file;
            }
            catch (Exception error)
            {
                Debug.LogError("A list of the built-in files is damaged, so they are downloaded", error.Message);
            }
        }
    }

    /// <summary>Another one for other content.</summary>
    public uint Mark { get; } = 1;

    public bool Has(ResourceInfo file) => _files.GetValueOrDefault(file.fileName) == file;
}
