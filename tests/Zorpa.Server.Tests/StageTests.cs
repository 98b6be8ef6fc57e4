/*
 * Checks the stages of the usual content and the way a drawn board becomes a map. For each main
 * stage the map is written by StageMap.Write, parsed back as JSON and held against limits on
 * colours, balls, goals and cell positions. Fed then spreads from the builders to show that
 * bubbles reach all cells, and Supply tells whether the map can yield what the goals ask. Two
 * further tests use small drawings of their own, one correct and others with a slip. A cell has
 * three coordinates whose sum is 0.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Backend.Tests;

public sealed class StageTests
{
    /// <summary>
    /// Goals of these names are not looked for in the map; Supply takes them as unlimited.
    /// </summary>
    private static readonly string[] Friends = ["Wenri", "Pesko", "Durva", "Fenlo", "Brumi", "Istel", "Ozzi", "Gavri"];

    /// <summary>Goals that a map calls by another name.</summary>
    private static readonly Dictionary<string, string> Things = new()
    {
        ["Flower"] = "Reserved_1",
        ["Dust"] = "Reserved_2",
        ["Candy"] = "Candybox",
        ["Cube"] = "Reserved_15",
        ["Candle"] = "Reserved_16",
        ["MusicNote"] = "Music",
    };

    /// <summary>
    /// Two Music bubbles thus cover a goal of up to 10 notes.
    /// </summary>
    private const int NotesInMusicBox = 5;

    /// <summary>Where a cell takes its bubbles from unless its map tells.</summary>
    private static readonly (int X, int Y, int Z)[] Above = [(0, -1, 1), (-1, 0, 1), (1, -1, 0)];

    /// <summary>
    /// These are the plain settings, so the tables and the small stage of TestServer play no part
    /// here.
    /// </summary>
    private static readonly Stages Stages = new(new ServerSettings().Content);

    public static IEnumerable<TheoryDataRow<int>> Numbers =>
        Stages.Main.Select(stage => new TheoryDataRow<int>(stage.Balance.StageNo));

    [Theory]
    [MemberData(nameof(Numbers))]
    public void Each_stage_can_be_built_and_played(int number)
    {
        var stage = Stages.Find(PBStageType.Main, number)!;
        var map = JsonDocument.Parse(StageMap.Write(stage)).RootElement;
        var units = map.GetProperty("Templates")[0].GetProperty("Units").EnumerateArray().ToList();
        // ToDictionary throws on a duplicate key, so two units on one cell fail the test here.
        var places = units.ToDictionary(Place);
        var builders = places.Where(unit => Number(unit.Value, "CellType") is 1 or 7 or 8).Select(unit => unit.Key).ToHashSet();

        var colours = map.GetProperty("StageBubbleTypeCount").GetInt32();
        Assert.InRange(colours, 5, 8);
        Assert.All(map.GetProperty("SelectedColor").EnumerateArray(), first => Assert.InRange(first.GetInt32(), 1, colours));
        // Against a boss there are balls without end.
        if (!stage.Goals.ContainsKey("Snake")) Assert.InRange(stage.Balance.BallCount, 1, 99);
        // Slimes of all shapes are one goal. The coin game has none.
        if (number != 1) Assert.InRange(stage.Goals.Keys.DistinctBy(goal => SlimeTypeHelper.IsSlimeGoal(goal) ? SlimeTypeHelper.Goal : goal).Count(), 1, 3);
        // Cells are told apart by texts that stay different only this far.
        Assert.All(places.Keys, place => Assert.All([place.X, place.Y, place.Z], number => Assert.InRange(number, -9, 9)));
        Assert.All(places.Keys, place => Assert.Equal(0, place.X + place.Y + place.Z));
        // A difference of 8 allows nine columns.
        Assert.InRange(places.Keys.Max(place => place.X) - places.Keys.Min(place => place.X), 0, 8);
        // Fed returns nothing but cells of this map, so the sorted lists differ just when some
        // cell is cut off from the builders.
        Assert.Equal(places.Keys.Order(), Fed(places, builders).Order());
        Assert.All(stage.Goals, goal => Assert.True(goal.Value > 0 && goal.Value <= Supply(goal.Key), $"{goal.Value} × {goal.Key}"));

        // Gives the most that the map can yield of a goal: int.MaxValue where there is no limit,
        // and 0 for what is missing, which fails the goal.
        int Supply(string goal)
        {
            // No map is written without room for its slimes.
            if (Friends.Contains(goal) || SlimeTypeHelper.IsSlimeGoal(goal)) return int.MaxValue;
            if (goal == "Leaf") return Lying(1);
            // The boss brings its own life.
            if (goal == "Snake") return int.MaxValue;
            // Its marks go on again and again.
            if (goal == "Bingo") return Lying(4) > 0 ? int.MaxValue : 0;
            // The name is translated first, so a Candy goal looks for Candybox. A goal without an
            // entry in Things is sought under its own name.
            bool IsIt(JsonElement bubble) => bubble.TryGetProperty("BubbleType", out var type) && type.GetString() == Things.GetValueOrDefault(goal, goal);
            // What builders make never ends, except for the script of an ordinary one.
            return units.Exists(unit => Number(unit, "CellType") == 8 && List(unit, "Bubbles").Any(IsIt)
                || List(unit, "BuildInfos").Any(info => Number(info, "Weight") > 0 && List(info, "Bubbles").Any(IsIt)))
                ? int.MaxValue
                : units.SelectMany(unit => List(unit, "Bubbles")).Count(IsIt) * (goal == "MusicNote" ? NotesInMusicBox : 1);
        }

        int Lying(int type) => units.SelectMany(unit => List(unit, "OnCellObjects")).Count(thing => Number(thing, "OnCellObjectType") == type);
    }

    [Fact]
    public void A_drawn_board_becomes_a_map()
    {
        var stage = Stage.Read(PBStageType.Extra, 1, """
            { "balance": {}, "goals": {}, "first": "b", "signs": { "x": { "CellType": 5 } }, "paths": { "Cyan": "x Down RightUp" },
              "board": ["  v",
                        "v   ?",
                        "  x  "] }
            """);
        // An empty balance still gives 6 colours, and the first colour b becomes 2. DeepEquals
        // ignores the order of properties but not that of array items, so the units have to come
        // line by line.
        var expected = JsonNode.Parse("""
            { "StageNo": 1, "StageType": "Extra", "StageBubbleTypeCount": 6, "SelectedColor": [2], "Templates": [{
                "CellPathList": [{ "PathKey": "Cyan",
                    "PathList": [{ "x": 0, "y": 0, "z": 0 }, { "x": 0, "y": 1, "z": -1 }, { "x": 1, "y": 0, "z": -1 }] }],
                "Units": [
                    { "CellType": 1, "Pos": { "x": 0, "y": -1, "z": 1 } },
                    { "CellType": 1, "Pos": { "x": -1, "y": 0, "z": 1 } },
                    { "Bubbles": [{ "Color": 9 }], "Pos": { "x": 1, "y": -1, "z": 0 } },
                    { "CellType": 5, "Pos": { "x": 0, "y": 0, "z": 0 } }] }] }
            """);
        Assert.True(JsonNode.DeepEquals(expected, JsonNode.Parse(StageMap.Write(stage))));
    }

    [Theory]
    [InlineData("[\"v v\"]", "Line 1, place 3")]
    [InlineData("[\"v   v\", \" ?\"]", "Line 2, place 2")]
    [InlineData("[\"v   z\"]", "\"z\"")]
    public void A_slip_in_the_drawing_is_told(string board, string expected)
    {
        // Reading has to accept the drawing, since a throw here would lie outside Assert.Throws;
        // it is the writing that finds the slip. Places count from 1, so the second v of "v v", at
        // index 2, is place 3.
        var stage = Stage.Read(PBStageType.Main, 1, $$"""{ "balance": {}, "goals": {}, "board": {{board}} }""");
        Assert.Contains(expected, Assert.Throws<InvalidDataException>(() => StageMap.Write(stage)).Message, StringComparison.Ordinal);
    }

    /// <summary>The cells to which new bubbles find a way.</summary>
    private static HashSet<(int X, int Y, int Z)> Fed(Dictionary<(int X, int Y, int Z), JsonElement> units, HashSet<(int X, int Y, int Z)> builders)
    {
        // Each pass adds the cells with at least one fed source, and the loop ends when a pass
        // finds none. ToList completes a pass before fed grows. The builders are copied, so the
        // caller's set stays as it is.
        HashSet<(int X, int Y, int Z)> fed = [.. builders];
        while (units.Keys.Where(place => !fed.Contains(place) && Sources(place).Any(fed.Contains)).ToList() is { Count: > 0 } next) fed.UnionWith(next);
        return fed;

        IEnumerable<(int X, int Y, int Z)> Sources((int X, int Y, int Z) place)
        {
            // TheCellToBring holds steps relative to the cell, and they replace the usual three
            // altogether. A step off the map feeds nothing, as fed holds only cells of the map.
            var steps = List(units[place], "TheCellToBring").Select(Point).ToArray();
            return (steps.Length > 0 ? steps : Above).Select(step => (place.X + step.X, place.Y + step.Y, place.Z + step.Z));
        }
    }

    /// <summary>
    /// A missing list reads as empty, whereas a value that is no array throws.
    /// </summary>
    private static IEnumerable<JsonElement> List(JsonElement value, string name) =>
        value.TryGetProperty(name, out var list) ? list.EnumerateArray() : [];

    private static (int X, int Y, int Z) Point(JsonElement place) => (Number(place, "x"), Number(place, "y"), Number(place, "z"));

    private static (int X, int Y, int Z) Place(JsonElement unit) => Point(unit.GetProperty("Pos"));

    /// <summary>
    /// A missing number reads as 0, so a unit without a CellType is no builder.
    /// </summary>
    private static int Number(JsonElement value, string name) => value.TryGetProperty(name, out var number) ? number.GetInt32() : 0;
}
