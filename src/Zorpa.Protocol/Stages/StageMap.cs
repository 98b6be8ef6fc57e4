/*
 * Lays the drawn board out on a hexagonal grid and writes it as JSON. Write drives it all: Cells
 * gives each sign its position, Unit turns it into a JSON object, CheckSlimes makes sure that the
 * slime goals can be met, and Path follows words from cell to cell. Units stay in the order of the
 * cells, because the slime check matches the two by index. Whatever a stage gets wrong here ends
 * in an InvalidDataException that says what to mend.
 */
using System.Text.Json.Nodes;

namespace Zorpa.Stages;

/// <summary>Turns a stage's drawn board into the map that the game reads.</summary>
public static class StageMap
{
    /// <summary>The colours in play, any of them, a builder, and a cell that begins empty.</summary>
    private static readonly Dictionary<char, JsonObject> CommonSigns =
        "abcdefgh?".Select((sign, index) => KeyValuePair.Create(sign, Bubble(index + 1)))
            .Append(new('v', new JsonObject { ["CellType"] = 1 }))
            .Append(new('o', []))
            .ToDictionary();

    /// <summary>
    /// In the drawing, Up and Down are two lines, while the slanted steps are one line and one
    /// column. The words are matched with their case.
    /// </summary>
    private static readonly Dictionary<string, (int X, int Z)> Steps = new()
    {
        ["Up"] = (0, 1),
        ["LeftUp"] = (-1, 1),
        ["RightUp"] = (1, 0),
        ["Down"] = (0, -1),
        ["LeftDown"] = (-1, 0),
        ["RightDown"] = (1, -1),
    };

    public static string Write(Stage stage)
    {
        var cells = Cells(stage.Board).ToList();
        var units = cells.ConvertAll(cell => Unit(stage, cell));
        // Only now are the units known, and with them the leaves; a stage that fails here yields
        // no map.
        CheckSlimes(stage, [.. cells.Where((_, index) => CanBearSlime(units[index])).Select(cell => (cell.X, cell.Z))]);
        return new JsonObject
        {
            ["StageNo"] = stage.Balance.StageNo,
            ["StageType"] = stage.Balance.StageType.ToString(),
            ["StageBubbleTypeCount"] = stage.Colours,
            ["Templates"] = new JsonArray(new JsonObject
            {
                ["CellPathList"] = new JsonArray([.. stage.Paths.Select(path => Path(path.Key, path.Value, cells))]),
                ["Units"] = new JsonArray([.. units]),
            }),
            ["SelectedColor"] = new JsonArray([.. stage.First.Select(colour => JsonValue.Create(colour - 'a' + 1))]),
        }.ToJsonString();
    }

    /// <summary>Each line is half a cell lower than the one above, and each second place is a column.</summary>
    private static IEnumerable<Cell> Cells(string[] board)
    {
        // Half the number of columns, at two places each. Spaces at the ends of lines don't shift
        // it.
        var middle = board.Max(line => line.TrimEnd().Length) / 4;
        int? top = null;
        for (var line = 0; line < board.Length; line++)
        {
            for (var place = 0; place < board[line].Length; place++)
            {
                if (board[line][place] is ' ') continue;
                // Lines "a   b" and "  c" give middle 1 and falls of -1, 1 and 1. With top 1, a
                // lies at X -1, Z 1, b at 1, 0 and c at 0, 0.
                var fall = line + place / 2 - middle;
                // Positions count from the middle of the board, where the first cell has its place.
                top ??= board.Length / 2 + ((board.Length / 2 - fall) & 1);
                // The first cell gives top the parity of its own fall. Every other cell must share
                // it and stand at an even place, or halving would merge positions.
                if (((place | (top.Value - fall)) & 1) != 0)
                    throw new InvalidDataException($"Line {line + 1}, place {place + 1} of the board lies between the cells.");
                yield return new Cell(board[line][place], place / 2 - middle, (top.Value - fall) / 2);
            }
        }
    }

    private static JsonObject Unit(Stage stage, Cell cell)
    {
        // The stage's own signs come first, so a file can give a common letter another meaning.
        if (!stage.Signs.TryGetValue(cell.Sign, out var unit) && !CommonSigns.TryGetValue(cell.Sign, out unit))
            throw new InvalidDataException($"Nothing tells what \"{cell.Sign}\" on the board means.");
        // The template serves many cells, and a JSON node can have only one parent, so each cell
        // gets a copy.
        unit = unit.DeepClone().AsObject();
        unit["Pos"] = cell.ToJson();
        return unit;
    }

    /// <summary>The game lays slimes on leaves, and not where cells travel or hold no bubbles.</summary>
    private static bool CanBearSlime(JsonObject unit) =>
        unit["CellType"]?.ToString() is null or "0" or "NONE"
        && unit["OnCellObjects"] is JsonArray things && things.Any(thing => thing?["OnCellObjectType"]?.ToString() is "1" or "Leaf");

    /// <summary>
    /// Lay drops the slimes that don't fit, so a smaller count means the goals can't be reached:
    /// three pairs on four leaves in a row leave 2 laid of 3 asked. An unknown shape throws
    /// earlier, while Lay goes through the goals.
    /// </summary>
    private static void CheckSlimes(Stage stage, List<(int X, int Z)> leaves)
    {
        var goals = stage.Goals.Where(goal => SlimeTypeHelper.IsSlimeGoal(goal.Key)).ToList();
        var laid = SlimeRoom.Lay(leaves, goals.Select(goal => (TypeOf(goal.Key), goal.Value))).Count;
        if (goals.Sum(goal => goal.Value) is var asked && asked > laid)
            throw new InvalidDataException($"The goals ask for {asked} slimes, but the leaves have room for only {laid} of them.");

        static SLIME_TYPE TypeOf(string goal) => SlimeTypeHelper.OfGoal(goal)
            ?? throw new InvalidDataException($"There is no slime \"{goal}\"; there are {string.Join(", ", Enum.GetNames<SLIME_TYPE>())}.");
    }

    /// <summary>
    /// The first word is a sign, and the first cell that bears it is the start. On the board "a
    /// b" over "  c", "a RightDown RightUp" visits -1, 1 then 0, 0 then 1, 0 in X and Z.
    /// </summary>
    private static JsonObject Path(string name, string path, List<Cell> cells)
    {
        var words = path.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var at = cells.Find(cell => cell.Sign.ToString() == words[0])
            ?? throw new InvalidDataException($"The path {name} begins at \"{words[0]}\", which is not on the board.");
        var places = new JsonArray(at.ToJson());
        foreach (var word in words[1..])
        {
            if (!Steps.TryGetValue(word, out var step))
                throw new InvalidDataException($"The path {name} can't go \"{word}\"; there are {string.Join(", ", Steps.Keys)}.");
            at = at with { X = at.X + step.X, Z = at.Z + step.Z };
            // The cast picks the overload for nodes instead of the generic one.
            places.Add((JsonNode)at.ToJson());
        }
        return new JsonObject { ["PathKey"] = name, ["PathList"] = places };
    }

    /// <summary>
    /// The common signs count from 1, so 'a' gets 1 and '?' gets 9.
    /// </summary>
    private static JsonObject Bubble(int colour) =>
        new() { ["Bubbles"] = new JsonArray(new JsonObject { ["Color"] = colour }) };

    private sealed record Cell(char Sign, int X, int Z)
    {
        /// <summary>
        /// The three coordinates of a hexagonal cell add up to 0, so y follows from the others.
        /// </summary>
        public JsonObject ToJson() => new() { ["x"] = X, ["y"] = -X - Z, ["z"] = Z };
    }
}
