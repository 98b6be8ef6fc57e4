/*
 * Converts a cell with its bubbles and objects to the present Unit, making each of them anew.
 */
namespace Zorpa;

public sealed class Unit_R5
{
    public Pos3 Pos { get; set; }

    public Pos3 PosToMove { get; set; }

    public List<Pos3>? TheCellToBring { get; set; }

    public Cell.CellType CellType { get; set; }

    /// <summary>
    /// Null is read as no bubbles, so the converted unit gets an empty list.
    /// </summary>
    public List<QuentaStage_Bubble>? Bubbles { get; set; }

    /// <summary>
    /// Null is read as none here too. Kinds are cast by number, so Leaf, which is 1, becomes the
    /// OnCellObjectType with the value 1.
    /// </summary>
    public List<QuentaStage_OverCellObject_R5>? OverCellObjects { get; set; }

    /// <summary>Where bubbles came from was decided anew after this revision, so that is left behind.</summary>
    public Unit ToUnit() => new()
    {
        Pos = Pos,
        CellType = CellType,
        Bubbles = [.. (Bubbles ?? []).Select(bubble => new QuentaStage_Bubble(bubble))],
        OnCellObjects =
        [
            .. (OverCellObjects ?? []).Select(thing => new QuentaStage_OnCellObject
            {
                OnCellObjectType = (OnCellObjectType)thing.OverCellObjectType,
                Value = thing.Value,
            }),
        ],
    };
}
