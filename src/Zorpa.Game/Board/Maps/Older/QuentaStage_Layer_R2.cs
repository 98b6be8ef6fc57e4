namespace Zorpa;

/// <summary>What lies on the cell there.</summary>
public sealed class QuentaStage_Layer_R2
{
    public Pos3 Pos { get; set; }

    public List<QuentaStage_Bubble_R2> Bubbles { get; set; } = [];
}
