/*
 * Holds an object's kind and value; Unit_R5 carries the kind over by number.
 */
namespace Zorpa;

public sealed class QuentaStage_OverCellObject_R5
{
    public OverCellObjectType OverCellObjectType { get; set; }

    public int Value { get; set; } = 1;
}
