namespace Zorpa.Engine;

/// <summary>What draws the pictures.</summary>
public enum Graphics
{
    /// <summary>The processor, pixel by pixel, also where it plays a graphics card.</summary>
    Processor,
    Card,
}
