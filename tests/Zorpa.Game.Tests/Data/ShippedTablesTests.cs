/*
 * Checks the tables built into the game against each other, against the texts and against the
 * characters and sounds. Most tests read the raw JSON through Rows and Column, so they see names
 * just as they are written; those about packages and landmarks also need MasterData.Initialize, as
 * they ask the loaded tables. Literals adds the text keys written in the program code. A failing
 * test usually points to a row that has to be corrected or completed.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Zorpa.Tests;

/// <summary>The rows that come with the game hang together: a name that leads nowhere is a hole in somebody's day.</summary>
public sealed partial class ShippedTablesTests : GameTest
{
    /// <summary>
    /// The validation and the searches for texts and motions go through this list, so a table
    /// missing here escapes them. The message table is read separately.
    /// </summary>
    private static readonly string[] Paths =
    [
        "Character/char_list", "Character/char_action", "Character/char_level", "Character/gacha", "Character/gacha_max_item",
        "Character/mission_deco", "Character/mission_deco_touch", "Character/mission_deco_result", "Character/mission_char",
        "Character/mission_char_speech", "Character/mission_story", "Character/mission_story_speech", "Character/mission_level",
        "Photo/photo_list", "Photo/photo_set", "Photo/photo_hint",
        "Home/home_town", "Home/home_zone", "Home/home_spot", "Home/home_spot_type", "Home/home_deco",
        "Item/item", "Item/item_item_link", "Item/shop", "Item/package_item", "Item/market",
        "Stage/stage_slot", "Stage/stage_group", "Stage/continue_item", "Stage/clear_bonus_bubble", "Stage/clear_bonus_stage",
        "Stage/extra_stage_reward", "Tutorial/tutorial", "System/loading", "Character/character_speech", "Quest/cutscene",
    ];

    [Fact]
    public void They_load_and_pass_the_validation()
    {
        MasterData.Initialize();
        Assert.True(MasterData.AllDataLoaded());
        Assert.Empty(Logged);
        // Nothing is asserted about this call, so it can fail the test just by throwing.
        MasterData.ValidateTable([.. Paths.Select(path => new JsonFile(path, QuentaResources.GetBuiltInFile(path)!))]);
    }

    /// <summary>
    /// Each case names a table and its key column, then the columns that refer to it as "table
    /// column". The one for Item/shop demands that each billing_id in Stage/stage_slot also stands
    /// in the shop.
    /// </summary>
    [Theory]
    [InlineData("Item/item", "item_id",
        "Character/char_list char_id", "Home/home_deco deco_id", "Photo/photo_list photo_id", "Item/shop item_id", "Stage/stage_slot item_id",
        "Stage/continue_item item_id", "Stage/stage_group reward_id", "Stage/extra_stage_reward item_id", "Photo/photo_set reward_id",
        "Character/gacha_max_item reward_id", "Character/mission_level reward_id", "Character/mission_level level_up_reward_id",
        "Tutorial/tutorial clear_item_id")]
    [InlineData("Item/shop", "billing_id", "Stage/stage_slot billing_id")]
    [InlineData("Item/market", "tier", "Item/shop tier")]
    [InlineData("Character/char_list", "char_id", "Character/gacha ch_id")]
    [InlineData("Character/char_list", "char_group_id", "Character/mission_char from_char_group_id", "Character/mission_char to_char_group_id")]
    [InlineData("Home/home_spot_type", "spot_type", "Character/mission_deco spot_type")]
    [InlineData("Home/home_deco", "deco_id", "Character/mission_deco_result mission_deco_id")]
    [InlineData("Photo/photo_list", "photo_id", "Photo/photo_hint photo_id", "Character/mission_story photo_id")]
    [InlineData("Character/mission_story", "mission_story_no", "Character/mission_story_speech mission_story_no")]
    [InlineData("Character/mission_char", "mission_char_no", "Character/mission_char_speech mission_char_no")]
    [InlineData("Character/mission_deco", "mission_deco_no", "Character/mission_deco_touch mission_deco_no")]
    public void What_they_name_exists(string table, string key, params string[] users)
    {
        var known = Column(table, key).ToHashSet();
        foreach (var user in users)
        {
            // An empty name or "0" refers to nothing and needs no row.
            var names = Column(user.Split(' ')[0], user.Split(' ')[1]).Where(name => name is not ("" or "0"));
            Assert.All(names, name => Assert.True(known.Contains(name), $"{user}: {name}"));
        }
    }

    [Fact]
    public void Every_text_is_there_in_five_languages()
    {
        // ToDictionary throws on a repeated key, so a KeyCode that is there twice fails the test
        // too.
        var texts = Rows("Message/message_key_build").ToDictionary(row => row.GetProperty("KeyCode").GetString()!);
        var written = Paths.SelectMany(Rows).SelectMany(row => row.EnumerateObject())
            .Where(column => column.Value.ValueKind == JsonValueKind.String).Select(column => column.Value.GetString()!)
            .Where(text => text.StartsWith('#'));
        // These keys stand nowhere in full, because they are put together from an id. The
        // character wenri_basic, for instance, needs "#wenri_basic_first_hi". A new pattern in the
        // game has to be added here to be checked.
        var composed = Column("Home/home_spot", "spot_id").Select(id => $"#{id}_name")
            .Concat(Column("Character/char_list", "char_id").Select(id => $"#{id}_first_hi"))
            .Concat(Column("Stage/stage_group", "episode_key").SelectMany(id => new[] { $"#{id}_name", $"#{id}_desc" }))
            .Concat(Column("Tutorial/tutorial", "clear_item_id").Where(id => id != "").SelectMany(id => new[] { $"#{id}_name", $"#{id}_desc" }));
        var inCode = new[] { typeof(Game), typeof(Message) }.SelectMany(type => Literals(type.Assembly)).Where(text => TextKey().IsMatch(text));
        // If the search through the code found nothing, the check below would quietly cover less.
        Assert.NotEmpty(inCode);
        Assert.All(written.Concat(composed).Concat(inCode).Distinct(), key =>
        {
            Assert.True(texts.TryGetValue(key, out var row), $"There is no text {key}.");
            // These are the column names as the table spells them; another spelling makes
            // GetProperty throw.
            foreach (var language in new[] { "Korean", "English", "Japan", "Twian", "Thailand" })
                Assert.False(string.IsNullOrWhiteSpace(row.GetProperty(language).GetString()), $"{key} is silent in {language}.");
            // A run of 21 Thai characters without a break is too long for a line.
            Assert.DoesNotMatch(EndlessThai(), row.GetProperty("Thailand").GetString());
        });
    }

    [Fact]
    public void Visitors_who_can_be_met_have_a_body_and_know_their_motions()
    {
        // Characters that are not enabled may lack a body.
        foreach (var row in Rows("Character/char_list").Where(row => row.GetProperty("enable").GetBoolean()))
            Assert.True(QuentaResources.ExistCharacter(row.GetProperty("char_id").GetString()!), $"Nobody has drawn {row}.");

        // One body stands for all: its animation states are the motions that the tables may name.
        var states = Host.Assets.Load<ObjectTemplate>("character/wenri/wenri_basic").Instantiate().Find<Animator>()!.Clips!.States;
        var motions = Paths.SelectMany(Rows).Where(row => row.TryGetProperty("motion", out _)).Select(row => row.GetProperty("motion").GetString()!);
        // The first argument is the larger set, so a motion without a state fails while an unused
        // state does not.
        Assert.Subset(states.ToHashSet(), motions.ToHashSet());
    }

    [Fact]
    public void Visitors_and_decorations_can_be_heard()
    {
        var listings = Directory.GetFiles(QuentaResources.GetInitSoundPath(), "*.txt").SelectMany(File.ReadLines);
        // The lines of the sound listings are split by tabs, and the third field is the event's
        // name. Lines with fewer fields are headings or blanks for this purpose and are passed
        // over.
        var events = listings.Select(line => line.Split('\t')).Where(fields => fields.Length > 2).Select(fields => fields[2]);
        var visitors = Rows("Character/char_list").Where(row => row.GetProperty("enable").GetBoolean())
            .Select(row => (Id: row.GetProperty("char_id").GetString(), Group: row.GetProperty("char_group_id").GetString()));
        // An enabled visitor needs four events. The character wenri_basic of the group wenri needs
        // sk_wenri_basic, sk_wenri_basic_target, skill_usewenri_basic and wenri_in_start. For a
        // decoration the id is itself the event.
        var needed = visitors.SelectMany(who => new[] { $"sk_{who.Id}", $"sk_{who.Id}_target", $"skill_use{who.Id}", $"{who.Group}_in_start" })
            .Concat(Column("Home/home_deco", "deco_id"));
        // What remains are the missing events, which a failure then lists by name.
        Assert.Empty(needed.Except(events));
    }

    [Fact]
    public void No_package_is_empty()
    {
        // The packages are found in the raw rows, but their contents come from MasterData, which
        // has to be loaded first.
        MasterData.Initialize();
        foreach (var row in Rows("Item/item").Where(row => row.GetProperty("item_type").GetString() == nameof(ItemType.PACKAGE)))
            Assert.NotEmpty(MasterData.GetPackgeItems(row.GetProperty("item_id").GetString()!));
    }

    /// <summary>Its cinematic leads into the next zone, which has to be there.</summary>
    [Fact]
    public void Completing_a_landmark_opens_a_zone()
    {
        MasterData.Initialize();
        // Column returns text, so the stage numbers are turned into text for the comparison below.
        var openings = Column("Home/home_zone", "stage_no_min").ToHashSet();
        foreach (var spot in MasterData.GetSpots("skin"))
            Assert.All(spot.OpenStageList, stage => Assert.Contains(stage.ToString(), openings));
    }

    /// <summary>
    /// ToString makes text of strings and numbers alike and an empty string of null, so columns of
    /// different kinds can be compared. A row without the column throws.
    /// </summary>
    private static IEnumerable<string> Column(string path, string column) => Rows(path).Select(row => row.GetProperty(column).ToString());

    /// <summary>
    /// A missing table throws with its path, since an empty result would let the checks on it pass.
    /// </summary>
    private static IEnumerable<JsonElement> Rows(string path) =>
        JsonDocument.Parse(QuentaResources.GetBuiltInFile(path) ?? throw new FileNotFoundException(path)).RootElement.EnumerateArray();

    /// <summary>Every text between quotes in the code of a program.</summary>
    private static IEnumerable<string> Literals(Assembly program)
    {
        using var file = new PEReader(File.OpenRead(program.Location));
        var code = file.GetMetadataReader();
        // The string heap starts with an empty entry at offset 0, so the walk begins at 1 and ends
        // at the nil handle. The file stays open until the caller has finished the enumeration.
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = code.GetNextHandle(text)) yield return code.GetUserString(text);
    }

    /// <summary>A whole one: the beginning of a composed key ends with a line.</summary>
    [GeneratedRegex("^#[a-z]+_\\w*[^_]$")]
    private static partial Regex TextKey();

    /// <summary>Thai is written without blanks, so a line can only end where a zero-width space allows it.</summary>
    [GeneratedRegex(@"[\u0E00-\u0E7F]{21}")]
    private static partial Regex EndlessThai();
}
