/*
 * Checks how assets are found by name, across built-in and downloaded bundles, languages and
 * damaged files, and how bad content is told. Tests write content, build it and open a host on the
 * output; some then spoil or replace built files by hand before they ask for assets again. The
 * order matters in those tests, since they are about what an already open host does when its
 * bundles change below it.
 */
namespace Zorpa.ContentBuild.Tests;

public sealed class AssetTests : TinyContent
{
    /// <summary>A stage of four leaves in a row, of which one can bear no slime, and what it asks for.</summary>
    private const string Pond = """
        { "balance": {}, "signs": { "l": { "OnCellObjects": [{ "OnCellObjectType": 1 }] }, "w": { "CellType": 5, "OnCellObjects": [{ "OnCellObjectType": 1 }] } }, "board": ["      l", "    w  ", "  l    ", "l      "], "goals": { 
        """;

    [Fact]
    public void Downloaded_bundles_answer_first_and_built_in_ones_for_what_they_lack()
    {
        // The first build holds three old texts. The second one goes to downloads with a new
        // greeting and without the other two, so each old answer below can only come from the
        // built-in bundles.
        Write("texts/greeting.txt", "old");
        Write("texts/farewell.txt", "old");
        Write("stages/one.txt", "old");
        Build();
        Write("texts/greeting.txt", "new");
        File.Delete(Root.Find("content/texts/farewell.txt"));
        File.Delete(Root.Find("content/stages/one.txt"));
        Build("downloads");
        // This is no bundle at all: it must be skipped with one message instead of hiding the
        // built-in stages.
        Root.Write("downloads/bundles/stages", "half a fi"u8);

        var assets = Open().Assets;
        Assert.Equal("old", assets.Find<string>("texts/greeting"));
        // The greeting was already found once before this call, so the downloads must win over an
        // earlier answer too.
        assets.UseDownloads(Root.Find("downloads"));

        // Upper and lower case make no difference in a name.
        Assert.Equal("new", assets.Find<string>("Texts/Greeting"));
        // The downloaded texts bundle exists but lacks the farewell, so the fallback works for
        // each asset and not just for each bundle.
        Assert.Equal("old", assets.Find<string>("texts/farewell"));
        Assert.Equal("old", assets.Find<string>("stages/one"));
        Assert.Contains("\"stages\" is left out", Assert.Single(Logged));
        Assert.Null(assets.Find<string>("texts/missing"));
    }

    [Fact]
    public void A_language_has_variants_of_some_assets()
    {
        WriteSvg("kit/title", "40 20", "<rect width='40' height='20'/>");
        WriteSvg("kit.ja/title", "80 20", "<rect width='80' height='20'/>");
        WriteSvg("kit/other", "20 20", "<rect width='20' height='20'/>");
        Write("templates/ui/sign.xml", "<template name='Sign'><Image sprite='kit/title'/></template>");
        Write("templates/ui/gate.xml", "<template name='Gate'/>");
        Write("templates/ui.ja/gate.xml", "<template name='Gate'><use template='Sign'/></template>");
        Build();

        var host = Open(language: "ja");
        // Kit drawings are halved, so 40 is the Japanese title of 80 units and 20 the usual one of
        // 40. The other picture has no variant and comes from kit.
        Assert.Equal(40, host.Assets.Load<Sprite>("kit/title").Size.X);
        Assert.Equal(10, host.Assets.Load<Sprite>("kit/other").Size.X);
        // The template names plain kit/title; the language decides which picture that is.
        Assert.Equal(40, Sign().Size.X);
        Assert.Single(host.Assets.Load<ObjectTemplate>("ui/gate").Prototype.Children);
        // The language can change while the host runs, and what was loaded before must not answer
        // for the new one.
        host.Language = "en";
        Assert.Equal(20, host.Assets.Load<Sprite>("kit/title").Size.X);
        Assert.Equal(20, Sign().Size.X);

        // Loads the template anew at each call, so that it shows the language of that moment.
        Sprite Sign() => host.Assets.Load<ObjectTemplate>("ui/sign").Prototype.Need<Image>().Sprite!;
    }

    [Fact]
    public void What_editors_leave_beside_their_files_is_no_content()
    {
        Write("texts/word.txt", "word");
        foreach (var name in new[] { "texts/word.txt~", "texts/.word.txt.swp", "texts/#word.txt#", "templates/.DS_Store" }) Write(name, "?");
        // The link's target does not exist, so a build that tried to read it would fail.
        File.CreateSymbolicLink(Root.Find("content/texts/.#word.txt"), "nobody@nowhere");
        Build();
        Assert.Equal("word", Open().Assets.Find<string>("texts/word"));
    }

    [Theory]
    [InlineData("tables/item.json", "[\n  1\n  2\n]", 3, "is invalid after a value")]
    [InlineData("template/kit/button.xml", "<template name='Button'/>", 1, "there are art, templates")]
    [InlineData("stages/main/3.json", "{ \"balance\": {}, \"goals\": {},\n \"bored\": [] }", 2, "bored")]
    [InlineData("stages/main/3.json", Pond + "\"Slime_RECT_UP_1x2\": 2 } }", 1, "room for only 1")]
    [InlineData("stages/extra/1.json", "{ \"balance\": {}, \"goals\": {}, \"board\": [\"a\"] }", 1, "number 2 is missing")]
    [InlineData("stages/main/3.json", Pond + "\"Slime_SQUARE\": 1 } }", 1, "there are Slime_TRIANGLE_2")]
    public void What_the_game_could_not_use_is_told_at_once(string file, string text, int line, string problem)
    {
        Write(file, text);
        var message = Assert.Single(TryBuild());
        Assert.StartsWith($"content/{file}({line}): ", message);
        Assert.Contains(problem, message);
    }

    [Fact]
    public void A_build_that_was_killed_is_made_good_by_the_next_one()
    {
        Write("texts/word.txt", "old");
        Build();
        Write("texts/word.txt", "new");
        Build();
        var ledger = System.Text.Encoding.UTF8.GetString(Root.Read("cache/ledger")!);
        // Cuts the ledger before its last mention of the texts bundle, as if the build had died
        // while writing it. The bundle on disk says "new" at this point.
        Root.Write("cache/ledger", System.Text.Encoding.UTF8.GetBytes(ledger[..ledger.LastIndexOf("bundles/texts")]));

        // Going back to "old" is the hard case: a builder that believed an earlier record of that
        // text would skip the bundle and leave "new" in it.
        Write("texts/word.txt", "old");
        Build();
        Assert.Equal("old", Open().Assets.Find<string>("texts/word"));
    }

    [Theory]
    [InlineData("../secret/word")]
    [InlineData("texts/../../secret/word")]
    [InlineData("{0}/secret/word")]
    public void A_name_never_leads_out_of_its_folder(string name)
    {
        // Each name leads from the bundles folder to built/secret, the last one by a full path
        // that string.Format fills in. A real bundle with the word is put there, so null shows
        // that the name was refused and not that the file was missing.
        Write("texts/word.txt", "hidden");
        Build();
        File.Copy(Root.Find("built/bundles/texts"), Root.Find("built/secret"));

        Assert.Null(Open().Assets.Find<string>(string.Format(name, Root.Find("built"))));
    }

    [Fact]
    public void What_was_loaded_stays_good_when_its_bundle_is_closed_and_replaced()
    {
        WriteSvg("kit/dot", "20 20", "<rect width='20' height='20' fill='#FF0000'/>");
        Build();
        var host = Open();
        new SceneObject("Dot").Add<Image>().Sprite = host.Assets.Load<Sprite>("kit/dot");
        // No picture has been drawn yet, so the red sprite must outlive its closed bundle until
        // See draws it below.
        host.Assets.Close();
        WriteSvg("kit/dot", "40 40", "<rect width='40' height='40' fill='#0000FF'/>");
        Build();

        // A new load opens the replaced bundle: 40 units halved are 20, where the first dot had
        // 10.
        Assert.Equal(20, host.Assets.Load<Sprite>("kit/dot").Size.X);
        Assert.Equal(new Colour(1, 0, 0), See(host)[320, 568]);
    }

    [Fact]
    public void The_index_tells_which_bundles_need_which()
    {
        WriteSvg("kit/dot", "20 20", "<rect width='20' height='20'/>");
        WriteSvg("kit.ja/dot", "20 20", "<rect width='20' height='20'/>");
        WriteSvg("people/face", "20 20", "<rect width='20' height='20'/>");
        Write("templates/kit/button.xml", "<template name='Button'/>");
        Write("templates/ui/sign.xml", "<template name='Sign'><use template='Button'/></template>");
        // The bundle attribute moves the template out of its folder's bundle, and the name is put
        // in lower case.
        Write("templates/town/house.xml", "<template name='House' bundle='Town/Zone'><use template='ui/sign'/></template>");
        Write("templates/weather/rain.xml", "<template name='Rain'><Particles sprites='kit/dot people/face'/></template>");
        Build();

        using var bundle = Open().Assets.Open("index", () => File.OpenRead(Root.Find("built/index")));
        var index = bundle.Find<BundleIndex>(BundleIndex.Name)!;

        // House uses Sign and Sign uses Button, so needs are followed through other bundles, the
        // nearest first.
        Assert.Equal(["bundles/ui", "bundles/kit"], index.DependenciesOf("bundles/town/zone"));
        Assert.Equal(["bundles/kit", "bundles/people"], index.DependenciesOf("bundles/weather"));
        // The variant is listed apart and is not among the needs of weather, although that uses
        // kit/dot.
        Assert.Equal(["bundles/kit.ja"], index.Variants);
    }

    [Fact]
    public void Damaged_and_missing_bundles_are_found()
    {
        foreach (var name in new[] { "whole", "cut", "changed", "gone" }) Write($"templates/{name}/sign.xml", "<template name='Sign'/>");
        Build();
        var host = Open();
        Assert.Empty(BundleCheck.Run(host));

        // Three kinds of damage: a file that ends early, one flipped bit that leaves the length as
        // it was, and a file that is gone. The names come back in alphabetical order.
        Cut("built/bundles/cut");
        var changed = Root.Read("built/bundles/changed")!;
        changed[50] ^= 1;
        Root.Write("built/bundles/changed", changed);
        Root.Delete("built/bundles/gone");
        Assert.Equal(["bundles/changed", "bundles/cut", "bundles/gone"], BundleCheck.Run(host));

        // With a broken index only the index is reported, although the three bundles are still
        // bad.
        Cut("built/index");
        Assert.Equal(["index"], BundleCheck.Run(host));

        // Keeps the first 100 bytes; a shorter file would make AsSpan throw.
        void Cut(string file) => Root.Write(file, Root.Read(file).AsSpan(0, 100));
    }
}
