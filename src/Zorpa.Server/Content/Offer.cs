using System.IO.Hashing;
using Microsoft.AspNetCore.Http;
using PB.Resource;

namespace Zorpa.Backend;

/// <summary>Newer content for players: two sets of files with a list each, as the content build wrote them.</summary>
internal sealed class Offer(string folder)
{
    /// <summary>What the paths of everything here begin with.</summary>
    public const string Path = "resources";

    /// <summary>The lists are looked at each time, because content can be built while the server runs.</summary>
    public PBResourceResponse Tell(Player player, Ask ask)
    {
        var root = new Uri(ask.Root, $"{Path}/").AbsoluteUri;
        return new PBResourceResponse
        {
            Resources =
            {
                Set(PBResourceRdeploy.AssetBundles, root, ResourceConst.RESOURCE_ASSETBUNDLE_COMPRESSED_FILE_NAME, ResourceConst.INDEX_FILE),
                Set(PBResourceRdeploy.NonAssetBundles, $"{root}{ResourceConst.DATA_FOLDER}/",
                    ResourceConst.RESOURCE_NONASSETBUNDLE_COMPRESSED_FILE_NAME),
            },
        };

        PBResourceRdeploy Set(string type, string files, params string[] lists) => new()
        {
            Version = ask.Text("version"),
            Revision = RevisionOf(lists),
            DeviceType = ask.Text("device"),
            ResourceType = type,
            RootUri = root,
            ResourceUri = files,
        };
    }

    /// <summary>Sends a file, or the part of it that is still missing.</summary>
    public Task Send(HttpContext context)
    {
        var name = (string)context.Request.RouteValues["name"]!;
        var file = System.IO.Path.Combine(folder, FileOf(name));
        IResult reply = ResourceList.IsInside(name) && File.Exists(file)
            ? TypedResults.PhysicalFile(file, enableRangeProcessing: true)
            : TypedResults.NotFound();
        return reply.ExecuteAsync(context);
    }

    /// <summary>A list and the index bear their names; all else has its checksum behind it.</summary>
    private static string FileOf(string name) =>
        name == ResourceConst.AOS_PLATFORM ? ResourceConst.INDEX_FILE
        : name.LastIndexOf('_') is >= 0 and var end && uint.TryParse(name.AsSpan(end + 1), out _) ? name[..end]
        : name;

    /// <summary>Another number for other content, and never one that means "nothing there".</summary>
    private int RevisionOf(string[] lists)
    {
        var hash = new XxHash32();
        foreach (var list in lists) hash.Append(File.ReadAllBytes(System.IO.Path.Combine(folder, list)));
        return Math.Max(1, (int)(hash.GetCurrentHashAsUInt32() & int.MaxValue));
    }
}
