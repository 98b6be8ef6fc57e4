namespace Zorpa;

public class QuentaStage_Bubble
{
    public QuentaStage_Bubble() { }

    public QuentaStage_Bubble(QuentaStage_Bubble other) =>
        (Color, BubbleType, Value) = (other.Color, other.BubbleType, other.Value);

    /// <summary>Only plain bubbles have one; without it, any colour of the stage.</summary>
    public MapEditor_BubbleColor Color { get; set; }

    public BubbleType BubbleType { get; set; } = BubbleType.Normal;

    /// <summary>The counter, lives or strength of a special bubble.</summary>
    public int Value { get; set; } = 1;

    /// <summary>Its colour is chosen when the board is built, so that nothing pops by itself.</summary>
    public bool IsRandomBubble() => BubbleType == BubbleType.Normal && Color == MapEditor_BubbleColor.RANDOM_BUBBLE;
}
