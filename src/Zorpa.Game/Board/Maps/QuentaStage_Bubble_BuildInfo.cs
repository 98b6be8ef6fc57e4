namespace Zorpa;

/// <summary>One of the things that a builder draws from.</summary>
public sealed class QuentaStage_Bubble_BuildInfo
{
    public QuentaStage_Bubble_BuildInfo() { }

    public QuentaStage_Bubble_BuildInfo(QuentaStage_Bubble_BuildInfo other) => (Bubbles, Weight) = ([.. other.Bubbles], other.Weight);

    public List<QuentaStage_Bubble> Bubbles { get; set; } = [];

    /// <summary>Its share of the chances.</summary>
    public int Weight { get; set; }
}
