using System.Text.Json;
using System.Text.Json.Nodes;
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Backend.Tests;

public sealed class StageTests
{
    private static readonly string[] Friends = ["Wenri", "Pesko", "Durva", "Fenlo", "Brumi", "Istel", "Ozzi", "Gavri"];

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
        var places = units.ToDictionary(Place);
        var builders = places.Where(unit => Number(unit.Value, "CellType") is 1 or 7 or 8).Select(unit => unit.Key).ToHashSet();

        var colours = map.GetProperty("StageBubbleTypeCount").GetInt32();
        Assert.InRange(colours, 5, 8);
        Assert.All(map.GetProperty("SelectedColor").EnumerateArray(), first => Assert.InRange(first.GetInt32(), 1, colours));
        Assert.InRange(stage.Balance.BallCount, 1, 99);
        Assert.InRange(stage.Goals.Count, 1, 3);
        // Cells are told apart by texts that stay different only this far.
        Assert.All(places.Keys, place => Assert.All([place.X, place.Y, place.Z], number => Assert.InRange(number, -9, 9)));
        Assert.All(places.Keys, place => Assert.Equal(0, place.X + place.Y + place.Z));
        Assert.InRange(places.Keys.Max(place => place.X) - places.Keys.Min(place => place.X), 0, 8);
        // New bubbles come down each column.
        Assert.All(places.Keys.GroupBy(place => place.X), column => Assert.Contains(column.MaxBy(place => place.Z), builders));
        var leaves = units.SelectMany(unit => unit.TryGetProperty("OnCellObjects", out var things) ? things.EnumerateArray() : [])
            .Count(thing => Number(thing, "OnCellObjectType") == 1);
        Assert.All(stage.Goals, goal =>
            Assert.True(goal.Key == "Leaf" ? goal.Value == leaves : Friends.Contains(goal.Key) && goal.Value > 0));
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
        var stage = Stage.Read(PBStageType.Main, 1, $$"""{ "balance": {}, "goals": {}, "board": {{board}} }""");
        Assert.Contains(expected, Assert.Throws<InvalidDataException>(() => StageMap.Write(stage)).Message, StringComparison.Ordinal);
    }

    private static (int X, int Y, int Z) Place(JsonElement unit) =>
        unit.GetProperty("Pos") is var place ? (Number(place, "x"), Number(place, "y"), Number(place, "z")) : default;

    private static int Number(JsonElement value, string name) => value.TryGetProperty(name, out var number) ? number.GetInt32() : 0;
}
