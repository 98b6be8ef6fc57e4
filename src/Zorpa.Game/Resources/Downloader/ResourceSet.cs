using PB.Resource;

namespace Zorpa;

/// <summary>One of the two sets of files that a server offers, bundles or data files, and what is on the device of it.</summary>
internal sealed class ResourceSet(string list, string revisionKey, DownloadListError listError)
{
    private const string Packed = ".lz4";

    /// <summary>Null until somebody has read the list.</summary>
    private Dictionary<string, ResourceInfo>? _listed;

    /// <summary>Names of the list, as text and as it arrives.</summary>
    public string TextList => list;
    public string PackedList => list + Packed;

    /// <summary>What it means when the list can't be fetched.</summary>
    public DownloadListError ListError => listError;

    /// <summary>What the server said about it, if anything can be done with that.</summary>
    public PBResourceRdeploy? Deploy { get; private set; }

    public IReadOnlyDictionary<string, ResourceInfo> Listed => _listed ?? [];

    public bool IsListed => _listed is not null;

    /// <summary>What of all this is still to download.</summary>
    public List<ResourceInfo> Missing { get; } = [];

    private static Preferences Preferences => Host.Current.Preferences;

    /// <summary>Whether another revision was fetched last.</summary>
    public bool IsNew => Deploy is not null && Preferences.Number(revisionKey, -1) != Deploy.Revision;

    public void Begin(PBResourceRdeploy? deploy)
    {
        Deploy = ResourceDownloaderInfo.IsValid(deploy) ? deploy : null;
        _listed = null;
        Missing.Clear();
    }

    public void RememberRevision() => Preferences.Set(revisionKey, ResourceDownloaderInfo.GetRevision(Deploy));

    /// <summary>Whether the list of an earlier fetch still counts, and is as that one left it.</summary>
    public bool HasList(Folder storage) => !IsNew && Lists.All(name => ResourceHelper.IsValidFile(storage.Find(name)));

    /// <summary>Unpacks the list that has just arrived.</summary>
    public void Unpack(Folder storage)
    {
        using var text = new MemoryStream();
        using (var frame = File.OpenRead(storage.Find(PackedList))) LZ4FrameReader.Decode(frame, text);
        storage.Write(TextList, text.ToArray());
    }

    public void Read(Folder storage)
    {
        using var text = File.OpenRead(storage.Find(TextList));
        _listed = ResourceList.Read(text);
    }

    /// <summary>Lets the next start use the list again, once its revision is remembered, too: until then it belongs to none.</summary>
    public void RememberLists(Folder storage)
    {
        Preferences.Remove(revisionKey);
        foreach (var name in Lists) ResourceHelper.SetResourceCheckSumPref(name, ResourceHelper.CalculateXXHash(storage.Find(name)));
    }

    private string[] Lists => [PackedList, TextList];
}
