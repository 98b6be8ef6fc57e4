/*
 * Downloads the offered files as the game would: it asks the server for the resource list, builds
 * addresses from the URIs in the reply and compares the bodies with the content folder. Get
 * fetches a whole file or the part from a given byte on.
 */
using System.Net;
using System.Net.Http.Headers;
using PB.Resource;

namespace Zorpa.Backend.Tests;

public sealed class OfferTests
{
    /// <summary>
    /// Without a proxy the requests go straight to the test server, whatever the machine has
    /// configured.
    /// </summary>
    private static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    [Fact]
    public async Task Whoever_has_the_address_gets_the_offered_files_or_the_rest_of_them()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        var reply = await game.Ask<PBResourceResponse>("api/resource/list/Android/1.0.0");
        var bundles = reply.Find(PBResourceRdeploy.AssetBundles)!;
        var index = await File.ReadAllBytesAsync(Path.Combine(new ServerSettings().ContentFolder, "index"));

        Assert.Equal(index, (await Get(bundles.RootUri + "Android")).Body);
        Assert.Equal(index[100..], (await Get(bundles.RootUri + "Android", from: 100)).Body);
        // The last valid offset is Length - 1, so starting at Length leaves nothing to send.
        Assert.Equal(HttpStatusCode.RequestedRangeNotSatisfiable, (await Get(bundles.RootUri + "Android", from: index.Length)).Status);
        // Written as %2f, the slashes stay inside one path segment, so HttpClient does not fold
        // the ".." away before the server sees it.
        foreach (var name in new[] { "nothing_7", "..%2fZorpa.Server.dll", "%2fetc%2fhostname", "bundles" })
            Assert.Equal(HttpStatusCode.NotFound, (await Get(bundles.ResourceUri + name)).Status);

        var data = reply.Find(PBResourceRdeploy.NonAssetBundles)!;
        Assert.Contains("item_id", TableFile.Read((await Get(data.ResourceUri + "Item/item.json_7")).Body));
    }

    private static async Task<(HttpStatusCode Status, byte[] Body)> Get(string address, int? from = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        // An open end asks for the rest: from 100 becomes "bytes=100-".
        if (from is not null) request.Headers.Range = new RangeHeaderValue(from, null);
        using var reply = await Http.SendAsync(request);
        return (reply.StatusCode, await reply.Content.ReadAsByteArrayAsync());
    }
}
