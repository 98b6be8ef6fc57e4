namespace Zorpa.Engine;

public sealed partial class Host
{
    /// <summary>What is seen now, with or without a window.</summary>
    public Picture Picture() => Painter.Draw();
}
