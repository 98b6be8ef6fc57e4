/*
 * Checks how QuentaResources finds assets by folder and name, and what it does when they are
 * missing or broken. Tests lay out bundles that are built in or downloaded, then ask for an
 * effect, a character, a screen or a font. What was found or missed is remembered between calls,
 * so the order of asking and downloading matters in several of them.
 */
namespace Zorpa.Tests;

public sealed class CatalogueTests : ResourceTest
{
    /// <summary>
    /// Also serves for Pesko, by replacing the name in the text.
    /// </summary>
    private const string Wenri = "<template name='Wenri_Basic'><CharacterBody/></template>";

    [Theory]
    [InlineData("effect")]
    [InlineData("effect/spark")]
    public void An_asset_lies_in_its_folder_or_in_one_of_its_own_downloaded_or_built_in(string bundle)
    {
        Download(bundle, [], ("Spark", "<template name='New'/>"));
        EndDownload();
        BuiltIn(bundle, ("Spark", "<template name='Old'/>"), ("Smoke", "<template name='Smoke'/>"));
        // A folder whose name merely begins with effect has to stay apart from it, and is asked
        // for by its own name below.
        BuiltIn("effect2/smoke", ("Smoke", "<template name='Smoke'/>"));

        // A copy bears "(Clone)" after its name, while the template itself, from ExistEffect and
        // GetAsset, does not. The case of the name makes no difference.
        Assert.Equal("New(Clone)", QuentaResources.Effect<SceneObject>("SPARK")!.Name);
        Assert.Equal("New", QuentaResources.ExistEffect<SceneObject>("spark")!.Name);
        Assert.Equal("Smoke", QuentaResources.GetAsset<SceneObject>("Effect2", "smoke")!.Name);
        Assert.Empty(Logged);
    }

    [Fact]
    public void What_is_missing_is_searched_for_again_after_a_download()
    {
        // The miss is remembered, as IsAssetFailLoad shows, and has to be forgotten once a
        // download has ended.
        Assert.Null(QuentaResources.Effect<SceneObject>("Spark"));
        Assert.True(QuentaResources.IsAssetFailLoad("effect", "spark"));
        Download("effect", [], ("Spark", "<template name='Spark'/>"));
        EndDownload();
        Assert.NotNull(QuentaResources.Effect<SceneObject>("Spark"));
        Assert.Empty(Logged);
    }

    /// <summary>The path of shooters has ended with a slash ever since, so they alone are replaced while the game runs.</summary>
    [Theory]
    [InlineData("effect", "Old")]
    [InlineData("ingame/shooter/", "New")]
    public void What_came_with_the_program_stays_until_it_ends(string path, string expected)
    {
        BuiltIn(path.TrimEnd('/'), ("Spark", "<template name='Old'/>"));
        // This first request matters: it is what makes the built-in effect stay in use after the
        // download.
        Assert.Equal("Old", QuentaResources.GetAsset<SceneObject>(path, "Spark")!.Name);
        Download(path.TrimEnd('/'), [], ("Spark", "<template name='New'/>"));
        EndDownload();
        Assert.Equal(expected, QuentaResources.GetAsset<SceneObject>(path, "Spark")!.Name);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_that_can_not_be_made_lets_its_bundle_be_fetched_again_if_that_is_damaged(bool isDamaged)
    {
        Download("effect", [], ("Smoke", "<template name='Smoke'/>"));
        if (isDamaged) new Folder(DownloadFolder).Write("bundles/effect", "half a fi"u8);
        EndDownload();
        // Spark is missing in both cases, but the stored checksum becomes 0 only if the bundle's
        // file is broken. A sound bundle that simply lacks the asset keeps its checksum and is not
        // fetched again.
        Assert.Null(QuentaResources.Effect<SceneObject>("Spark"));
        Assert.Equal(isDamaged, ResourceHelper.GetResourceChecksumPref("bundles/effect") == 0);
    }

    [Fact]
    public void Broken_content_is_told_with_its_place()
    {
        BuiltIn("effect", ("Spark", "<template name='Spark'><Particels/></template>"));
        Assert.Null(QuentaResources.Effect<SceneObject>("Spark"));
        // The message names bundle, asset, file and line, so an author can find the misspelt
        // element.
        Assert.Contains("Fail to GetAssetInstance : effect,Spark, Spark.xml(1): ", Assert.Single(Logged));
    }

    [Fact]
    public void A_template_without_the_wanted_part_leaves_no_copy_behind()
    {
        // The template has no cell component, so the request gives null, and the copy made on the
        // way must be gone from the scene.
        BuiltIn("cell", ("cell_NONE", "<template name='cell_NONE'/>"));
        Assert.Null(QuentaResources.Cell(Cell.CellType.NONE));
        Assert.Null(Host.Scenes.FindNamed("cell_NONE(Clone)"));
    }

    [Theory]
    [InlineData("Pesko_Basic", "Pesko_Basic(Clone)")]
    [InlineData("Pesko_Pirate", "Pesko_Pirate")]
    [InlineData("_Basic", "_Basic")]
    public void Wenri_stands_in_for_characters_that_are_missing(string id, string name)
    {
        BuiltIn("character/wenri", ("Wenri_Basic", Wenri), ("Wenri_Basic_Gd", "<template name='Wenri_Basic_Gd'/>"));
        BuiltIn("character/pesko", ("Pesko_Basic", Wenri.Replace("Wenri", "Pesko")));

        // Pesko_Pirate has no template, so the body is Wenri's, named with the wanted id and
        // without "(Clone)". CharacterId is the wanted id in small letters either way, here
        // pesko_pirate.
        var body = QuentaResources.Character<CharacterBody>(id)!;
        Assert.Equal((name, id.ToLowerInvariant()), (body.Object.Name, body.CharacterId));
        Assert.Equal(id == "Pesko_Basic", QuentaResources.ExistCharacter(id));
        // No other character has a Gd here, so even Pesko_Basic, whose body exists, gets Wenri's.
        Assert.Equal("Wenri_Basic_Gd(Clone)", QuentaResources.CharacterGd(id)!.Name);
    }

    [Fact]
    public void A_character_names_the_board_of_its_preview()
    {
        BuiltIn("character/wenri", ("Wenri_Basic_Gd", "<template name='Gd'><CharacterSkillGd previewMapName='wenri_map'/></template>"));
        BuiltIn("character/pesko", ("Pesko_Basic_Gd", "<template name='Gd'/>"));
        // Pesko's Gd has no CharacterSkillGd to name a map, so the common one is used for it.
        BuiltIn("character/skillpreviewmap", ("wenri_map", "of Wenri"), ("skill_preview_map_01", "of all"));

        Assert.Equal("of Wenri", QuentaResources.SkillPreviewMap("Wenri_Basic"));
        Assert.Equal("of all", QuentaResources.SkillPreviewMap("Pesko_Basic"));
    }

    [Fact]
    public void Screens_are_found_by_what_their_type_says()
    {
        BuiltIn("ui", ("Ingame_P_Pause", "<template name='Ingame_P_Pause'/>"));
        Assert.Equal("Ingame_P_Pause(Clone)", QuentaResources.UI<Pause>()!.Name);
        // LaterPause inherits from Pause, but the attribute on the base class does not count for
        // it.
        Assert.Null(QuentaResources.UI<LaterPause>());
        Assert.Contains("LaterPause, has no bundleable attribute.", Assert.Single(Logged));
    }

    [Fact]
    public void A_text_has_the_font_of_its_language_and_the_usual_one_when_that_is_missing()
    {
        BuiltIn("font",
            ("VessaBold", "<Font name='VessaBold' isBold='true'/>"),
            ("Thin", "<Font name='Thin' face='Thin_100.ttf'/>"),
            ("FontData", """
                <FontDataObject name='FontData'>
                  <list of="sets">
                    <FontDataSet id="title"><list of="languages"><FontData language="ja" fontName="Thin" fontSize="30"/></list></FontDataSet>
                  </list>
                </FontDataObject>
                """));

        // VessaBold is the one bold font here, so IsBold tells that it stood in for an empty or
        // unknown name.
        Assert.True(QuentaResources.Font("")!.IsBold);
        Assert.True(QuentaResources.Font("Missing")!.IsBold);
        var ofTitles = Assert.Single(QuentaResources.FontDataSet("title")!.Datas);
        Assert.Equal(("ja", 30), (ofTitles.Language, ofTitles.FontSize));
        var title = new SceneObject("Title").Add<TextExpension>();
        title.SetDataTo(ofTitles);
        // Both values come from the font Thin, which the data names, and not from the usual bold
        // one.
        Assert.Equal(("Thin_100.ttf", false), (title.Face, title.IsBold));
        Assert.Null(QuentaResources.FontDataSet("other"));
    }

    [Bundleable("Ingame_P_Pause")]
    private class Pause;

    /// <summary>
    /// Has no attribute of its own, which is the case under test.
    /// </summary>
    private sealed class LaterPause : Pause;
}
