/*
 * Checks the two download lists that a build writes, one for bundles and one for data tables. The
 * helper List decodes a list and at the same time compares each entry with the file it speaks of,
 * so each test that calls it also checks checksums and sizes. The second test compares lists from
 * before and after a change.
 */
namespace Zorpa.ContentBuild.Tests;

public sealed class OfferTests : TinyContent
{
    [Fact]
    public void The_lists_tell_what_players_can_download()
    {
        WriteSvg("kit/dot", "20 20", "<rect width='20' height='20'/>");
        WriteSvg("kit/line", "20 20", "<rect width='20' height='2'/>");
        WriteSvg("kit.ja/dot", "40 20", "<rect width='40' height='20'/>");
        Write("stages/main/3.json", """{ "balance": {}, "goals": {}, "board": ["a"] }""");
        Write("nonassetbundles/Item/item.json", "[1]");
        Build();

        // The stage is built too, but no bundle of stages stands in the list.
        Assert.Equal(["bundles/kit", "bundles/kit.ja"], List("assetBundleList").Select(file => file.fileName));
        Assert.Equal(["Item/item.json"], List("nonAssetBundleList").Select(file => file.fileName));
        Assert.Equal("[1]", TableFile.Read(Root.Read("built/data/Item/item.json")!));
        // Who has only the variant lacks nothing.
        Root.Delete("built/bundles/kit");
        // The dot of the variant is 40 / 2 = 20 wide. The line was drawn for kit alone and still
        // loads as 20 / 2 = 10 with kit deleted, so the variant's bundle holds also what it did
        // not change.
        Assert.Equal([20f, 10f], new[] { "dot", "line" }.Select(name => Open(language: "ja").Assets.Load<Sprite>($"kit/{name}").Size.X));
    }

    [Fact]
    public void Only_what_changes_gets_another_checksum()
    {
        foreach (var name in new[] { "texts/a/one.txt", "texts/b/one.txt", "nonassetbundles/Item/item.json", "nonassetbundles/Item/shop.json" }) Write(name, "1");
        Build();
        var before = List("assetBundleList").Concat(List("nonAssetBundleList")).ToList();
        Assert.Empty(ChangedBy(() => { }));
        // Whoever prepares an update works on a copy.
        Directory.Move(Root.Find("content"), Root.Find("copy"));
        // Same files at another path: the lists must come out equal, so no path may enter a
        // checksum.
        Assert.Empty(Builder.Run(Root.Find("copy"), Root.Find("built"), Root.Find("cache")));
        Assert.Equal(before, List("assetBundleList").Concat(List("nonAssetBundleList")));
        Directory.Move(Root.Find("copy"), Root.Find("content"));

        Write("texts/b/one.txt", "2");
        Write("nonassetbundles/Item/shop.json", "2");
        File.Delete(Root.Find("content/nonassetbundles/Item/item.json"));
        Build();
        var after = List("assetBundleList").Concat(List("nonAssetBundleList")).ToList();
        // Entries are compared by value. What is only in the new lists has changed, while the old
        // lists also keep the deleted item.json; texts/a is in neither answer, since its bundle
        // stayed the same.
        Assert.Equal(["bundles/texts/b", "Item/shop.json"], after.Except(before).Select(file => file.fileName));
        Assert.Equal(["bundles/texts/b", "Item/item.json", "Item/shop.json"], before.Except(after).Select(file => file.fileName));
        Assert.False(Root.Has("built/data/Item/item.json"));
    }

    /// <summary>Each file as it is, in the order of the list.</summary>
    private List<ResourceInfo> List(string name)
    {
        using var text = new MemoryStream();
        LZ4FrameReader.Decode(new MemoryStream(Root.Read($"built/{name}.txt.lz4")!), text);
        var files = ResourceList.Read(text).Values.ToList();
        foreach (var file in files)
        {
            // Bundles lie directly under built and tables under built/data; Read gives null for
            // the first path when the entry is a table.
            var bytes = Root.Read($"built/{file.fileName}") ?? Root.Read($"built/data/{file.fileName}")!;
            Assert.Equal((ResourceList.ChecksumOf(new MemoryStream(bytes)), (long)bytes.Length), (file.checksum, file.size));
        }
        return files;
    }
}
