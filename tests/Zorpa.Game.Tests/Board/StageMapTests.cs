/*
 * Maps are read from JSON with PBParser.ToQuentaStage and then examined by Check, which are two
 * separate barriers: text of the wrong shape fails in the first with a JsonException, a
 * well-formed map with impossible contents in the second with an InvalidDataException. One valid
 * map, Sound, is the base from which the table of faults makes its broken maps by replacing a
 * piece of text. The last two tests turn the older forms QuentaStage_R2 and QuentaStage_R7 into
 * the present one.
 */
using System.Text.Json;

namespace Zorpa.Tests;

public sealed class StageMapTests : GameTest
{
    /// <summary>
    /// Names and numbers are mixed on purpose of the first test. The coordinates of a place add up
    /// to 0, and both cells of type 5 are wheels that lie on the one path. The pieces replaced by
    /// Faults occur once each, so a change here must keep their exact spelling and spacing.
    /// </summary>
    private const string Sound = """
        {
          "Templates": [{
            "Units": [
              { "Pos": { "x": 0, "y": 0, "z": 0 }, "CellType": "BUBBLE_BUILDER" },
              { "Pos": { "x": 0, "y": 1, "z": -1 }, "CellType": 0, "Bubbles": [{ "BubbleType": -1, "Color": 9 }, { "BubbleType": "RainbowBomb" }] },
              { "Pos": { "x": 1, "y": 0, "z": -1 }, "CellType": 5 },
              { "Pos": { "x": 2, "y": 0, "z": -2 }, "CellType": 5, "OnCellObjects": [{ "OnCellObjectType": "Leaf" }], "BuildInfos": null }
            ],
            "CellPathList": [{ "PathKey": "Cyan", "PathList": [{ "x": 1, "y": 0, "z": -1 }, { "x": 2, "y": 0, "z": -2 }] }]
          }],
          "SelectedColor": [1, "BUBBLE_B"],
          "CellTypeCount": { "1": 1, "WHEELS": 2 }
        }
        """;

    /// <summary>
    /// A row holds a piece of Sound, its replacement and a part of the expected message. A place
    /// must add up to 0 and lie near enough: y 10 with z -10 adds up but is refused. Of the two
    /// huge places, the first gives 4294967296, which wraps to 0 in 32 bits, while the second truly
    /// gives 0 and fails by its size. Their x is written twice in the unit, and the last one
    /// counts. "Rest" is an unknown name that takes over the old list, so that the text stays valid
    /// JSON.
    /// </summary>
    public static TheoryData<string, string, string> Faults => new()
    {
        { "\"Units\": [", "\"Units\": null, \"Rest\": [", "Templates[0].Units is missing" },
        { "\"Units\": [", "\"Units\": [null, ", "Templates[0].Units[0] is missing" },
        { "\"Units\": [", "\"Rest\": [", "Templates has no cells" },
        { "\"y\": 1, \"z\": -1", "\"y\": 0, \"z\": 0", "Templates[0].Units[1].Pos is [x:0 y:0 z:0 ]" },
        { "\"y\": 1, \"z\": -1", "\"y\": 1, \"z\": 1", "Templates[0].Units[1].Pos is [x:0 y:1 z:1 ]" },
        { "\"y\": 1, \"z\": -1", "\"y\": 10, \"z\": -10", "Templates[0].Units[1].Pos is [x:0 y:10 z:-10 ]" },
        // Added up in 32 bits, these give 0.
        { "\"y\": 1, \"z\": -1", "\"x\": 2147483647, \"y\": 2147483647, \"z\": 2", "Templates[0].Units[1].Pos is [x:2147483647" },
        { "\"y\": 1, \"z\": -1", "\"x\": -2147483648, \"y\": 2147483647, \"z\": 1", "Templates[0].Units[1].Pos is [x:-2147483648" },
        { "\"CellType\": 0", "\"CellType\": 9", "Templates[0].Units[1].CellType is 9" },
        { "\"CellType\": 0", "\"TheCellToBring\": [{ \"x\": 1 }]", "Templates[0].Units[1].TheCellToBring[0]" },
        { "\"Color\": 9", "\"Color\": 10", "Templates[0].Units[1].Bubbles[0].Color is 10" },
        { "\"BubbleType\": -1", "\"BubbleType\": 31", "Templates[0].Units[1].Bubbles[0].BubbleType is SPECIAL_BUBBLE_TYPE_NUM" },
        { "\"RainbowBomb\"", "\"RainbowBomb\", \"Value\": 70000", "Templates[0].Units[1].Bubbles[1].Value is 70000" },
        { "\"RainbowBomb\"", "\"Reserved_15\", \"Value\": 7", "Templates[0].Units[1].Bubbles[1].Value is 7; cubes" },
        { "\"RainbowBomb\"", "\"ElectronicTower\", \"Value\": 10602", "Templates[0].Units[1].Bubbles[1].Value is 10602; the hundreds of a tower" },
        { "\"BuildInfos\": null", "\"BuildInfos\": [{ \"Weight\": 2147483647 }, { \"Weight\": 1 }]", "Templates[0].Units[3].BuildInfos has weights" },
        { "\"BuildInfos\": null", "\"BuildInfos\": [{ \"Bubbles\": null }]", "Templates[0].Units[3].BuildInfos[0].Bubbles is missing" },
        { "\"Leaf\"", "77", "Templates[0].Units[3].OnCellObjects[0].OnCellObjectType is 77" },
        { "\"Leaf\"", "\"Slime\"", "Templates[0].Units[3].OnCellObjects[0].OnCellObjectType is Slime, which no map can lay on a cell" },
        { "\"PathList\": [{ \"x\": 1", "\"PathList\": [{ \"x\": 0, \"y\": 0, \"z\": 0 }, { \"x\": 1", "PathList[0] leads wheels to" },
        { "\"PathList\": [{ \"x\": 1, \"y\": 0, \"z\": -1 }, ", "\"PathList\": [", "Templates[0].CellPathList has no loop for the wheel at [x:1 y:0 z:-1 ]" },
        { "-2 }] }]", "-2 }] }, { \"PathList\": [{ \"x\": 1, \"y\": 0, \"z\": -1 }] }]", "CellPathList[1].PathList[0] is [x:1 y:0 z:-1 ], where another path starts" },
        { "-2 }] }]", "-2 }] }, { \"PathList\": [{ \"x\": 2, \"y\": 0, \"z\": -2 }] }]", "CellPathList[1].PathList[0] is [x:2 y:0 z:-2 ], where wheels pass already" },
        { "\"SelectedColor\": [1", "\"SelectedColor\": [11", "SelectedColor[0] is 11" },
    };

    [Fact]
    public void A_map_names_kinds_by_number_or_by_name()
    {
        var stage = PBParser.ToQuentaStage(Sound);
        // Check throws on a fault, so this line also proves that the base of all broken maps is
        // itself accepted.
        stage.Check();
        var units = stage.Templates[0].Units;
        Assert.Equal(Cell.CellType.BUBBLE_BUILDER, units[0].CellType);
        Assert.True(units[1].Bubbles![0].IsRandomBubble());
        // No Value is written for this bubble, so it gets 1.
        Assert.Equal((BubbleType.RainbowBomb, 1), (units[1].Bubbles![1].BubbleType, units[1].Bubbles![1].Value));
        Assert.Equal([MapEditor_BubbleColor.BUBBLE_A, MapEditor_BubbleColor.BUBBLE_B], stage.SelectedColor!);
        Assert.Equal(2, stage.CellTypeCount![Cell.CellType.WHEELS]);
        // The map doesn't give this number, so 7 is what a missing one becomes.
        Assert.Equal(7, stage.StageBubbleTypeCount);

        // Until here the counts are those written in the text. Now they are taken from the four
        // units, which adds the NONE that the text left out.
        stage.UpdateTypeCount();
        Assert.Equal(new() { [Cell.CellType.BUBBLE_BUILDER] = 1, [Cell.CellType.NONE] = 1, [Cell.CellType.WHEELS] = 2 }, stage.CellTypeCount);
        // ToString writes JSON that can be read again with its counts. The bubble written with
        // type -1 is counted under Normal.
        Assert.Equal(new() { [BubbleType.Normal] = 1, [BubbleType.RainbowBomb] = 1 }, PBParser.ToQuentaStage(stage.ToString()).BubbleTypeCount);
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_broken_map_is_refused_with_the_name_of_the_field(string sound, string broken, string fault)
    {
        // Without this, a piece that no longer occurs in Sound would leave the map unbroken, and
        // the failure would seem to lie in Check.
        Assert.Contains(sound, Sound);
        // Reading stands outside Assert.Throws, as these faults have to get through the parser and
        // be found by Check.
        var stage = PBParser.ToQuentaStage(Sound.Replace(sound, broken));
        Assert.Contains(fault, Assert.Throws<InvalidDataException>(stage.Check).Message);
    }

    /// <summary>
    /// The place is the JSON path of the value that could not be read, for example a number too
    /// large for 32 bits. A bare null has no such place and gets a message of its own.
    /// </summary>
    [Theory]
    [InlineData("null", "The stage's map is null")]
    [InlineData("{ \"Templates\": [{ \"Units\": [{ \"CellType\": \"BUBBLE_BAKER\" }] }] }", "$.Templates[0].Units[0].CellType")]
    [InlineData("{ \"Templates\": [{ \"Units\": [{ \"Pos\": { \"x\": 99999999999 } }] }] }", "$.Templates[0].Units[0].Pos.x")]
    [InlineData("{ \"SelectedColor\": [null] }", "$.SelectedColor[0]")]
    public void A_text_that_is_no_map_is_refused_with_the_place(string text, string place) =>
        Assert.Contains(place, Assert.Throws<JsonException>(() => PBParser.ToQuentaStage(text)).Message);

    [Fact]
    public void The_oldest_map_becomes_one_of_today()
    {
        // Cells and bubbles are kept in separate lists here and are joined by place. The layer at
        // Down has no cell, so its bubbles are dropped and two units remain.
        var stage = new QuentaStage_R2
        {
            StageBubbleTypeCount = 6,
            Cells = [new() { Pos = Pos3.Zero }, new() { Pos = Pos3.Up, CellType = (Cell.CellType)2 }],
            Layers =
            [
                new() { Pos = Pos3.Up, Bubbles = [new() { Color = MapEditor_BubbleColor.BUBBLE_C }, new() { BubbleType = BubbleType.Ice, Value = 2 }] },
                new() { Pos = Pos3.Down, Bubbles = [new()] },
            ],
        }.ToQuentaStage();

        Assert.Equal(6, stage.StageBubbleTypeCount);
        Assert.Equal([Pos3.Zero, Pos3.Up], stage.Templates.Single().Units.Select(unit => unit.Pos));
        var leaf = stage.Templates[0].Units[1];
        // The old cell type 2 is no cell type any more: it becomes a plain cell with a Leaf of
        // value 1 lying on it.
        Assert.Equal(Cell.CellType.NONE, leaf.CellType);
        Assert.Equal((OnCellObjectType.Leaf, 1), (leaf.OnCellObjects!.Single().OnCellObjectType, leaf.OnCellObjects![0].Value));
        Assert.Equal(
            [(MapEditor_BubbleColor.BUBBLE_C, BubbleType.Normal, 0), (MapEditor_BubbleColor.NONE, BubbleType.Ice, 2)],
            leaf.Bubbles!.Select(bubble => (bubble.Color, bubble.BubbleType, bubble.Value)));
        // The conversion counts the objects itself; no call to UpdateTypeCount is needed after it.
        Assert.Equal(1, stage.OnCellObjectTypeCount![OnCellObjectType.Leaf]);
    }

    [Fact]
    public void The_first_five_paths_of_a_map_get_the_names_of_colours()
    {
        var paths = Enumerable.Range(1, 7).Select(i => new CellMovePathInfo { PathKey = $"{i}" });
        // The empty second template is dropped, which Single checks below. The first selected
        // colour isn't set and becomes NONE, so that the second keeps its position in the list.
        var stage = new QuentaStage_R7
        {
            StageId = 12,
            Templates = [new Template { CellPathList = [.. paths] }, new Template()],
            SecondSelectColor = MapEditor_BubbleColor.BUBBLE_H,
        }.ToQuentaStage();
        // There are five names, so the sixth and seventh path keep the keys they came with.
        Assert.Equal(["Cyan", "Magenta", "Green", "Red", "Blue", "6", "7"], stage.Templates.Single().CellPathList.Select(path => path.PathKey));
        Assert.Equal([MapEditor_BubbleColor.NONE, MapEditor_BubbleColor.BUBBLE_H], stage.SelectedColor!);
        Assert.Equal(12, stage.StageNo);
    }
}
