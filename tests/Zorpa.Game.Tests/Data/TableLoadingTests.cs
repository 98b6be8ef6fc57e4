/*
 * Pins down how master tables get into MasterData and what happens when one of them is bad. The
 * tests take two paths. Load, inherited from TableTest, saves tables on the device and runs
 * MasterData.Initialize, where a bad table is logged and the one that came with the game stays in
 * use. ValidateTable takes JSON directly and throws, so its tests can check the wording of the
 * message. MasterData is static, so the first test passes only while nothing from another test is
 * still loaded.
 */
using System.Text;

namespace Zorpa.Tests;

public sealed class TableLoadingTests : TableTest
{
    /// <summary>
    /// The first row is good and the second has a number where text is needed, so reading fails
    /// after a row has already been accepted. A half-read table must not replace the whole one.
    /// </summary>
    private const string Broken = """[{ "item_id": "coin", "item_type": "COIN", "item_subtype": "COIN" }, { "item_id": 5 }]""";

    [Fact]
    public void Before_the_first_load_nothing_is_found()
    {
        Assert.False(MasterData.AllDataLoaded());
        Assert.Null(MasterData.GetItem("coin"));
        Assert.Empty(MasterData.GetAllCharacters());
        Assert.Empty(MasterData.GetPackgeItems("any"));
        Assert.False(MasterData.ExistShop("any"));
        Assert.False(MasterData.ExistCharacterGroup("wenri"));
        Assert.Null(MasterData.GetLoadingData(1));
        Assert.Null(MasterData.GetMissionLevel(1));
        // An unknown character still has level 1 as its highest, where the lookups above give null
        // or nothing.
        Assert.Equal(1, MasterData.GetMaxLevel("wenri_basic"));
    }

    [Fact]
    public void The_tips_load_before_all_else()
    {
        MasterData.InitializeLoading();
        Assert.True(MasterData.IsLoadingLoaded());
        Assert.NotNull(MasterData.GetLoadingData(0));
        Assert.False(MasterData.AllDataLoaded());
    }

    [Fact]
    public void A_downloaded_table_wins_and_takes_the_place_of_the_old_rows()
    {
        Load();
        Assert.NotNull(MasterData.GetItem("ruby"));
        // The row has a column that no one reads and lacks the one for ResourcesId: the first is
        // passed over, the second becomes "" instead of null.
        Load(("Item/item", """[{ "item_id": "pearl", "item_type": "ITEM", "item_subtype": "GAMEITEM", "colour": "white" }]"""));
        Assert.Equal("", MasterData.GetItem("PEARL")!.ResourcesId);
        // Ruby is gone because the download replaces the table as a whole; rows are not merged.
        Assert.Null(MasterData.GetItem("ruby"));
        Assert.True(MasterData.AllDataLoaded());
    }

    [Theory]
    [InlineData(Broken)]
    [InlineData("[")]
    [InlineData("{}")]
    public void A_broken_download_leaves_the_table_that_came_with_the_game(string json)
    {
        Load(("Item/item", json));
        Assert.True(MasterData.AllDataLoaded());
        Assert.NotNull(MasterData.GetItem("ruby"));
        // Exactly one log entry is allowed, and it has to name the table.
        Assert.Contains("Item/item", Assert.Single(Logged));
    }

    [Fact]
    public void A_download_that_cannot_be_deciphered_does_no_harm_either()
    {
        // Writing to storage directly goes around SaveNonAssetFile, so the loader meets plain text
        // where it expects enciphered bytes.
        Host.Storage.Write("Saved/Item/item.json", Encoding.UTF8.GetBytes("no cipher"));
        MasterData.Initialize();
        Assert.NotNull(MasterData.GetItem("ruby"));
    }

    /// <summary>
    /// Rows are counted from 1. In the first case row 1 passes although "Coin" has a capital, and
    /// row 2 fails because the text "5" is not taken for a number. An unknown sell_type must list
    /// the permitted values, and a missing one is an error, not a default.
    /// </summary>
    [Theory]
    [InlineData("""[{ "type": "item", "sell_type": "Coin" }, { "count": "5" }]""", "row 2", "count", "\"5\"")]
    [InlineData("""[{ "count": 1.5 }]""", "row 1", "count", "1.5")]
    [InlineData("""[{ "item_id": 7 }]""", "row 1", "item_id", "7")]
    [InlineData("""[{ "type": "item", "sell_type": "shell" }]""", "row 1", "sell_type", "shell", "coin, ruby, cash, star")]
    [InlineData("""[{ "type": "item" }]""", "row 1", "sell_type", "missing")]
    [InlineData("""[[]]""", "row 1")]
    [InlineData("""[null]""", "row 1")]
    [InlineData("""{ "item_id": "a" }""", "array")]
    [InlineData("""[{ "item_id": """, "JSON")]
    public void An_error_says_where_it_stands(string json, params string[] words)
    {
        var error = Assert.Throws<MasterDataLoadException>(() => MasterData.ValidateTable([new("Item/shop", json)]));
        Assert.StartsWith("DATA LOAD ERROR -- PATH : Item/shop -- MESSAGE : ", error.Message);
        Assert.All(words, word => Assert.Contains(word, error.Message));
    }

    [Fact]
    public void Keys_are_found_in_small_letters_and_the_first_of_equals_wins()
    {
        // The question is turned into small letters but the stored keys are not: "HELLO" becomes
        // "hello", which passes over "Hello" (1) and stops at the first "hello" (2).
        Load(("Item/item_item_link", """
            [{ "item_id": "Hello", "url": "1" }, { "item_id": "hello", "url": "2" }, { "item_id": "hello", "url": "3" }]
            """));
        Assert.Equal("2", MasterData.GetItemLink("HELLO")!.URL);

        // Here a key may repeat: the lookup returns its rows in table order, even when another key
        // stands between them.
        Load(("Item/package_item", """
            [{ "package_Id": "a", "item_id": "x" }, { "package_Id": "b", "item_id": "y" }, { "package_Id": "a", "item_id": "z" }]
            """));
        Assert.Equal(["x", "z"], MasterData.GetPackgeItems("A").Select(row => row.ItemId));
    }

    [Fact]
    public void Validation_tells_shared_keys_and_rows_that_lead_nowhere()
    {
        JsonFile town = new("Home/home_town", """[{ "town_id": "hill" }]""");
        var shared = Assert.Throws<MasterDataLoadException>(() =>
            MasterData.ValidateTable([new("Home/home_town", """[{ "town_id": "hill" }, { "town_id": "hill" }]""")]));
        Assert.Equal("DATA LOAD ERROR -- PATH : Home/home_town -- MESSAGE : Already exist key. ( Key=hill )", shared.Message);

        MasterData.ValidateTable([town, new("Home/home_zone", """[{ "zone_id": "meadow", "town_id": "hill" }]""")]);
        // References between tables are compared letter by letter, so "Hill" does not lead to
        // "hill". A lost reference has its own exception type, apart from errors within one table.
        var lost = Assert.Throws<MasterDataTableException>(() =>
            MasterData.ValidateTable([town, new("Home/home_zone", """[{ "zone_id": "meadow", "town_id": "Hill" }]""")]));
        Assert.Equal("DATA TABLE ERROR -- PATH : Home/home_zone -- MESSAGE : Not exist town. : Key=meadow, TownId=Hill", lost.Message);
    }
}
