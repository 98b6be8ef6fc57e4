/*
 * Checks which picture and which words the game picks for items, prices, amounts and atlas tags.
 * The constructor saves small tables of its own and only then loads the master data, so the
 * lookups work on these rows. Paint adds empty sprites under chosen names, and the tests tell
 * pictures apart by Name alone. A picture that isn't painted has to come from the game's own
 * content or fall back to "noimage".
 */
namespace Zorpa.Tests;

public sealed class ThumbnailTests : GameTest
{
    /// <summary>
    /// The rows differ in item_type, which decides the folder of the picture. "lost_sofa" is a DECO
    /// without a row in Home/home_deco, so no zone can be found for it.
    /// </summary>
    private const string Items = """
        [
          { "item_id": "coin", "item_type": "COIN", "item_subtype": "GAMEITEM", "resource_id": "coin" },
          { "item_id": "boost", "item_type": "TIMEITEM", "item_subtype": "GAMEITEM", "resource_id": "boost" },
          { "item_id": "hammer", "item_type": "ITEM", "item_subtype": "GAMEITEM", "resource_id": "hammer" },
          { "item_id": "sofa", "item_type": "DECO", "item_subtype": "GAMEITEM", "resource_id": "sofa" },
          { "item_id": "lost_sofa", "item_type": "DECO", "item_subtype": "GAMEITEM", "resource_id": "lost" },
          { "item_id": "wenri_basic", "item_type": "CHARACTER", "item_subtype": "GAMEITEM", "resource_id": "wenri" },
          { "item_id": "card", "item_type": "STAMP", "item_subtype": "GAMEITEM", "resource_id": "card" }
        ]
        """;

    private readonly Image _image;
    private readonly Text _text;

    public ThumbnailTests()
    {
        _image = new SceneObject("Image").Add<Image>();
        _text = new SceneObject("Text").Add<Text>();
        QuentaResources.SaveNonAssetFile("Item/item", Items);
        // The path of a deco picture needs a chain of three tables: "sofa" stands in "corner",
        // "corner" belongs to "zone1", which leads to "thumbnails/deco/zone1/sofa".
        QuentaResources.SaveNonAssetFile("Home/home_deco", """[{ "deco_id": "sofa", "spot_id": "corner", "sell_type": "coin" }]""");
        QuentaResources.SaveNonAssetFile("Home/home_spot", """[{ "spot_id": "corner", "zone_id": "zone1", "stage_no": "1" }]""");
        QuentaResources.SaveNonAssetFile("Home/home_zone", """[{ "zone_id": "zone1" }]""");
        // A character's picture goes by its group: "wenri_basic" leads to "character/wenri/wenri".
        QuentaResources.SaveNonAssetFile("Character/char_list", """[{ "char_id": "wenri_basic", "char_group_id": "wenri", "enable": true }]""");
        // Whatever other tables there are plays no part here.
        Record.Exception(MasterData.Initialize);
    }

    /// <summary>
    /// A time item has its count in the picture's name, "boost_3", and so leaves the text empty.
    /// 5000 coins fall into the range from 3600 to 6999 and show the third coin picture. An unknown
    /// id changes neither picture nor text.
    /// </summary>
    [Theory]
    [InlineData("coin", 5000, "defaultthumbnail/icon_coin3", "X5000")]
    [InlineData("boost", 3, "thumbnails/timeitem/boost_3", "")]
    [InlineData("hammer", 3, "thumbnails/item/hammer", "X3")]
    [InlineData("sofa", 1, "thumbnails/deco/zone1/sofa", "X1")]
    [InlineData("wenri_basic", 1, "thumbnails/character/wenri/wenri", "X1")]
    [InlineData("lost_sofa", 1, "defaultthumbnail/noimage", "X1")]
    [InlineData("card", 1, "defaultthumbnail/noimage", "")]
    [InlineData("nothing", 1, null, "old")]
    public void An_item_shows_its_own_picture_and_how_much_there_is(string id, int count, string? picture, string words)
    {
        foreach (var name in new[] { "timeitem/boost_3", "item/hammer", "deco/zone1/sofa", "character/wenri/wenri" }) Paint($"thumbnails/{name}");
        // Tells a text that was left alone, "old", from one that was emptied.
        _text.Value = "old";
        ThumbnailHelper.UpdateItemSprite(_image, _text, id, count);
        Assert.Equal((picture, words), (_image.Sprite?.Name, _text.Value));
    }

    /// <summary>
    /// The price of 30 goes into the text but doesn't choose the picture. Cash is a known type
    /// without a picture and leaves everything as it was, whereas a value outside the enum throws.
    /// </summary>
    [Theory]
    [InlineData(SellType.ruby, "defaultthumbnail/icon_ruby1", "30")]
    [InlineData(SellType.star, "defaultthumbnail/icon_star", "30")]
    [InlineData(SellType.cash, null, "old")]
    public void A_price_shows_the_smallest_picture(SellType type, string? picture, string words)
    {
        _text.Value = "old";
        ThumbnailHelper.UpdateSellTypeSprite(_image, _text, type, 30);
        // Image and text may both be missing; the call must then pass without an exception.
        ThumbnailHelper.UpdateSellTypeSprite(null, null, type, 30);
        Assert.Equal((picture, words), (_image.Sprite?.Name, _text.Value));
        Assert.Throws<ArgumentOutOfRangeException>(() => ThumbnailHelper.UpdateSellTypeSprite(_image, _text, (SellType)9, 30));
    }

    /// <summary>
    /// Each row gives the first and last count that must share a picture, so a limit that moves by
    /// one shows up: 1199 coins are still icon_coin1, 1200 are icon_coin2. Hearts don't simply
    /// grow: 4 shows level 4, but 0 and 9 both show level 5.
    /// </summary>
    [Theory]
    [InlineData(ItemType.COIN, 1, 1199, "icon_coin1")]
    [InlineData(ItemType.COIN, 1200, 3599, "icon_coin2")]
    [InlineData(ItemType.COIN, 3600, 6999, "icon_coin3")]
    [InlineData(ItemType.COIN, 7000, 16999, "icon_coin4")]
    [InlineData(ItemType.COIN, 17000, 99999, "icon_coin5")]
    [InlineData(ItemType.RUBY, 1, 5, "icon_ruby1")]
    [InlineData(ItemType.RUBY, 80, 174, "icon_ruby6")]
    [InlineData(ItemType.RUBY, 175, 999, "icon_ruby7")]
    [InlineData(ItemType.CHURROS, 1, 4, "icon_churros1")]
    [InlineData(ItemType.CHURROS, 5, 99, "icon_churros5")]
    [InlineData(ItemType.HEART, 4, 4, "icon_heart_level_4")]
    [InlineData(ItemType.HEART, 0, 9, "icon_heart_level_5")]
    public void More_goods_look_like_more(ItemType type, int from, int to, string name)
    {
        foreach (var count in new[] { from, to })
            Assert.Equal($"defaultthumbnail/{name}", QuentaResources.GoodsThumbnail(type, count)?.Name);
    }

    [Fact]
    public void An_atlas_gives_its_pictures_by_their_own_names()
    {
        Paint("town/smile");
        Paint("town/wide_smile");
        // "wide_smile" comes first and also ends in "smile", so a lookup that compared only the
        // end of the name would return the wrong sprite. "Smile" has to match the whole last part
        // of "town/smile", whatever the case.
        var atlas = new SpriteAtlas { Sprites = [Host.Assets.Load<Sprite>("town/wide_smile"), Host.Assets.Load<Sprite>("town/smile")] };
        // An atlas lies in a folder of its own name, hence the doubled part in the key.
        Host.Assets.Add("atlas/ui_textballoon_atlas/ui_textballoon_atlas", atlas);

        Assert.Equal("town/smile", QuentaResources.TextBalloonSprite("Smile")!.Name);
        Assert.Same(atlas, QuentaResources.GetAtlas("ui_textballoon_atlas"));
        Assert.Null(QuentaResources.TextBalloonSprite("tears"));
        SpriteAtlas? asked = null;
        QuentaResources.CommonAtlasRequest("missing", found => asked = found);
        Assert.Null(asked);
    }

    /// <summary>
    /// The second part of a tag names the folder, but just for the prefixes "dc" and "zn":
    /// "dc_town1_sofa" gives "atlas/town1". "ui_common" has another prefix and "dc" has no second
    /// part, so both stay in "atlas".
    /// </summary>
    [Theory]
    [InlineData("dc_town1_sofa", "atlas/town1")]
    [InlineData("zn_town2", "atlas/town2")]
    [InlineData("ui_common", "atlas")]
    [InlineData("dc", "atlas")]
    public void The_atlases_of_a_town_lie_together(string tag, string path) =>
        Assert.Equal(path, QuentaResources.GetAtlasBundlePath(tag));

    /// <summary>
    /// Registers a sprite whose Name equals its key, which is what the assertions compare. Its
    /// atlas has no bytes, so it serves for lookups and not for drawing.
    /// </summary>
    private void Paint(string name) => Host.Assets.Add(name, new Sprite
    {
        Name = name,
        Size = new(1),
        Atlas = new Atlas(() => Array.Empty<byte>(), 1),
        Region = default,
        Visible = default,
    });
}
