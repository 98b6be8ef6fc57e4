/*
 * Looks up a picture for what the shipped tables name and fails with a list of those that have
 * none. Named reads the ids and amounts from one table column, goods turns them into item
 * thumbnails, and Pictures pairs other ids with a lookup of their own. Nothing is read until
 * ToList joins the two sequences.
 */
using System.Text.Json;

namespace Zorpa.Tests;

public sealed class ShippedPictureTests : GameTest
{
    [Fact]
    public void Everything_that_the_tables_name_has_a_picture()
    {
        MasterData.Initialize();
        var goods = new[]
        {
            // A time item has a picture for each span that somebody can get.
            Named("Item/item", "item_id").Where(thing => !RewardChecker.IsTimeItem(thing.Name)),
            Named("Item/package_item", "item_id"), Named("Item/shop", "item_id"), Named("Item/shop", "item_id", "bonus_count"),
            Named("Stage/stage_slot", "item_id"), Named("Stage/continue_item", "item_id"), Named("Stage/extra_stage_reward", "item_id"),
            Named("Stage/stage_group", "reward_id", "reward_count"), Named("Photo/photo_set", "reward_id", "reward_count"),
            Named("Character/gacha_max_item", "reward_id", "reward_count"), Named("Character/gacha", "ch_id"),
            Named("Character/mission_level", "reward_id", "reward_count"),
            Named("Character/mission_level", "level_up_reward_id", "level_up_reward_count"),
            Named("Character/char_list", "char_id"), Named("Home/home_deco", "deco_id"), Named("Photo/photo_list", "photo_id"),
        }.SelectMany(things => things).Select(thing => (thing, QuentaResources.Thumbnail(thing.Name, thing.Count)));
        var others = new[]
        {
            Pictures("Photo/photo_list", "photo_id", QuentaResources.PhotoThumbnail),
            Pictures("Photo/photo_set", "resource_id", QuentaResources.PhotoSetThumbnail),
            Pictures("System/loading", "resource_id", QuentaResources.LoadingThumbnail),
            Pictures("Home/home_spot_type", "resource_id", QuentaResources.TextBalloonSprite),
            Pictures("Character/char_list", "char_group_id", QuentaResources.SkillThumbnail),
        }.SelectMany(things => things);

        // Made a list because both sequences are lazy: counting and filtering them separately
        // would read the tables and look up the pictures twice.
        var all = goods.Concat(others).ToList();
        // With empty or tiny tables the check below would pass without having tested anything.
        Assert.True(all.Count > 200, "The tables are not those that ship.");
        // Things are records and compare by value, so one that several rows name is reported once.
        Assert.Empty(all.Where(one => one.Item2 is null || one.Item2 == QuentaResources.GetDefaultThumbnail()).Select(one => one.thing).Distinct());
    }

    private static IEnumerable<(Thing thing, Sprite?)> Pictures(string table, string column, Func<string, Sprite?> find) =>
        Named(table, column).Select(thing => (thing, find(thing.Name)));

    /// <summary>
    /// Gives a Thing for each row with an id and a positive amount; empty or null ids are skipped.
    /// A table without the count column counts as 1, so an id still gets through, whereas a row
    /// with count 0 is left out. A row that lacks the id column throws.
    /// </summary>
    private static IEnumerable<Thing> Named(string table, string column, string count = "count")
    {
        // The document stays open while the caller iterates, since the rows read from it.
        using var rows = JsonDocument.Parse(QuentaResources.GetBuiltInFile(table)!);
        foreach (var row in rows.RootElement.EnumerateArray().ToArray())
        {
            var amount = row.TryGetProperty(count, out var number) ? number.GetInt32() : 1;
            if (row.GetProperty(column).GetString() is { Length: > 0 } name && amount > 0) yield return new Thing(table, name, amount);
        }
    }

    private sealed record Thing(string Table, string Name, int Count);
}
