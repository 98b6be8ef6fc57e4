/*
 * Holds a cell together with its bubbles, and converts by making new bubble objects, so the new
 * unit shares none with this one.
 */
namespace Zorpa;

public sealed class Unit_R3
{
    public Pos3 Pos { get; set; }

    public Cell.CellType CellType { get; set; }

    public List<QuentaStage_Bubble_R3> Bubbles { get; set; } = [];

    public Unit ToUnit() => new()
    {
        Pos = Pos,
        CellType = CellType,
        Bubbles = [.. Bubbles.Select(bubble => new QuentaStage_Bubble(bubble))],
    };

    /// <summary>
    /// The position stays.
    /// </summary>
    public void Clear()
    {
        CellType = Cell.CellType.NONE;
        Bubbles.Clear();
    }
}
