/*
 * Copies colour, kind and value from another bubble; an R2 bubble's position is dropped.
 */
namespace Zorpa;

public sealed class QuentaStage_Bubble_R3 : QuentaStage_Bubble
{
    public QuentaStage_Bubble_R3() { }

    public QuentaStage_Bubble_R3(QuentaStage_Bubble other) : base(other) { }
}
