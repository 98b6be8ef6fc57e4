/*
 * Walks a stage from its grids down to their cells, paths and bubbles, and throws an
 * InvalidDataException at the first fault. Run starts the walk; Each and EachIfAny go through the
 * lists, and the overload of Check that fits an element goes one level deeper. The name of the
 * field grows on the way, as in Templates[0].Units[3].Pos, so that the message points at the very
 * entry. Nothing is changed or stored, and later steps rely on what earlier ones have let pass.
 */
using System.Diagnostics.CodeAnalysis;

namespace Zorpa;

/// <summary>Looks a whole map through before a board is built from it, and tells the first field that is wrong.</summary>
internal static class StageMapCheck
{
    /// <summary>The farthest that the keys of positions tell apart.</summary>
    private const int Reach = 9;

    public static void Run(QuentaStage stage)
    {
        Each(stage.Templates, "Templates", Check);
        // Has to follow the line above, which rules out null grids and null Units. An empty list
        // of grids passes there and fails here.
        if (!stage.Templates.Exists(template => template.Units.Count > 0)) throw Wrong("Templates", "has no cells");
        EachIfAny(stage.SelectedColor, "SelectedColor", Known);
    }

    public static InvalidDataException Wrong(string field, string fault) => new($"The stage's map can't be played: {field} {fault}.");

    private static void Check(Template template, string field)
    {
        Each(template.Units, $"{field}.Units", Check);
        Each(template.CellPathList, $"{field}.CellPathList", (path, at) => Each(path.PathList, $"{at}.PathList", Place));

        // By now each position is known to be in reach. TryAdd keeps the first cell of a place, so
        // the second one is reported.
        var cells = new Dictionary<Pos3, Unit>();
        for (var i = 0; i < template.Units.Count; i++)
        {
            var unit = template.Units[i];
            if (!cells.TryAdd(unit.Pos, unit)) throw Wrong($"{field}.Units[{i}].Pos", $"is {unit.Pos}, where another cell lies already");
        }
        // Comes last, as it is handed paths without null lists and cells with one place each.
        new PathCheck(template.CellPathList, cells, field).Run();
    }

    private static void Check(Unit unit, string field)
    {
        Place(unit.Pos, $"{field}.Pos");
        Known(unit.CellType, $"{field}.CellType");
        // A step is relative, so it only has to add up to 0; Place would also limit how far it
        // goes.
        EachIfAny(unit.TheCellToBring, $"{field}.TheCellToBring", Step);
        EachIfAny(unit.Bubbles, $"{field}.Bubbles", Check);
        EachIfAny(unit.OnCellObjects, $"{field}.OnCellObjects", Check);
        EachIfAny(unit.BuildInfos, $"{field}.BuildInfos", (info, at) =>
        {
            Each(info.Bubbles, $"{at}.Bubbles", Check);
            if (info.Weight < 0) throw Wrong($"{at}.Weight", $"is {info.Weight}, less than nothing");
        });
        // Added up as long: two weights of 2000000000 make 4000000000 and are reported here, where
        // a sum of int would throw an OverflowException that names no field. Without BuildInfos
        // the comparison is with null, thus false.
        if (unit.BuildInfos?.Sum(info => (long)info.Weight) > int.MaxValue) throw Wrong($"{field}.BuildInfos", "has weights too large to draw from");
    }

    private static void Check(QuentaStage_Bubble bubble, string field)
    {
        Known(bubble.Color, $"{field}.Color");
        Known(bubble.BubbleType, $"{field}.BubbleType");
        // Numbers are kept free for kinds to come; without a material there is no such bubble yet.
        if (QuentaResources.BubbleMaterial(bubble.BubbleType) is null) throw Wrong($"{field}.BubbleType", $"is {bubble.BubbleType}, which no bubble is made of");
        // The first arm that fits decides: a cube of 70000 is refused for its range, not its
        // shape.
        if (FindFault(bubble.BubbleType, bubble.Value) is { } fault) throw Wrong($"{field}.Value", $"is {bubble.Value}; {fault}");
    }

    /// <summary>Why that kind can't have that value; null when it can.</summary>
    private static string? FindFault(BubbleType type, int value) => type switch
    {
        BubbleType.Normal => null,
        _ when value != (short)value => $"a bubble counts from {short.MinValue} to {short.MaxValue}",
        BubbleTypeHelper.Cube when !CubeBubble.HasShape(value) => "cubes have the shapes 1 to 6",
        BubbleType.ElectronicTower when !ElectronicTowerBubble.HasDirection(value) => "the hundreds of a tower are its direction, 0 to 5",
        _ => null,
    };

    private static void Check(QuentaStage_OnCellObject thing, string field)
    {
        Known(thing.OnCellObjectType, $"{field}.OnCellObjectType");
        // A boss comes with the mode of its stage.
        if (thing.OnCellObjectType == OnCellObjectType.Boss || !QuentaResources.ExistOnCellObject(thing.OnCellObjectType))
            throw Wrong($"{field}.OnCellObjectType", $"is {thing.OnCellObjectType}, which no map can lay on a cell");
    }

    private static void Known<T>(T value, string field) where T : struct, Enum
    {
        if (!Enum.IsDefined(value)) throw Wrong(field, $"is {value}, which is no {typeof(T).Name}");
    }

    private static void Step(Pos3 step, string field)
    {
        // Huge numbers would wrap around to 0.
        if ((long)step.x + step.y + step.z != 0) throw Wrong(field, $"is {step}; x, y and z must add up to 0");
    }

    /// <summary>
    /// (9, -9, 0) passes; (10, -5, -5) adds up to 0, but is too far out.
    /// </summary>
    private static void Place(Pos3 place, string field)
    {
        Step(place, field);
        if (!IsNear(place.x) || !IsNear(place.y) || !IsNear(place.z)) throw Wrong(field, $"is {place}, more than {Reach} cells from the middle");
    }

    private static bool IsNear(int steps) => steps is >= -Reach and <= Reach;

    /// <summary>
    /// Null lists and null entries are refused before check sees them; an empty list passes.
    /// </summary>
    private static void Each<T>([NotNull] List<T>? items, string field, Action<T, string> check)
    {
        if (items is null) throw Wrong(field, "is missing");
        for (var i = 0; i < items.Count; i++)
        {
            var at = $"{field}[{i}]";
            if (items[i] is null) throw Wrong(at, "is missing");
            check(items[i], at);
        }
    }

    private static void EachIfAny<T>(List<T>? items, string field, Action<T, string> check)
    {
        if (items is not null) Each(items, field, check);
    }
}
