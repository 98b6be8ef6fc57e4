/*
 * Adds a position to a bubble and starts Value at 0, not at the base's 1.
 */
namespace Zorpa;

public sealed class QuentaStage_Bubble_R2 : QuentaStage_Bubble
{
    public QuentaStage_Bubble_R2() => Value = 0;

    public Pos3 Pos { get; set; }
}
