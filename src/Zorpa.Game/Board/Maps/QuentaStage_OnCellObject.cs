/*
 * Pairs a kind of thing with a number, 1 unless set; the second constructor copies both from
 * another.
 */
namespace Zorpa;

public sealed class QuentaStage_OnCellObject
{
    public QuentaStage_OnCellObject() { }

    public QuentaStage_OnCellObject(QuentaStage_OnCellObject other) => (OnCellObjectType, Value) = (other.OnCellObjectType, other.Value);

    public OnCellObjectType OnCellObjectType { get; set; }

    /// <summary>Its lives.</summary>
    public int Value { get; set; } = 1;
}
