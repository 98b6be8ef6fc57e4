namespace Zorpa;

/// <summary>A cube whose faces pop one by one.</summary>
[Later("the faces")]
public class CubeBubble : Bubble
{
    /// <summary>Pops the faces of that colour that look there.</summary>
    public void RenewCube(BubbleID? colour, Pos3 direction, float delay) { }

    /// <summary>No face is left.</summary>
    public bool IsCompleted() => false;
}
