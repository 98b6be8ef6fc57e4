/*
 * Pairs a position with a cell kind; QuentaStage_R2 makes a Unit_R3 of each.
 */
namespace Zorpa;

public sealed class QuentaStage_Cell_R2
{
    public Pos3 Pos { get; set; }

    public Cell.CellType CellType { get; set; }
}
