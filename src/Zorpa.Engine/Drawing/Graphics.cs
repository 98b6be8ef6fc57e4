namespace Zorpa.Engine;

/// <summary>What draws the pictures, from the slowest up.</summary>
public enum Graphics
{
    /// <summary>The processor, pixel by pixel.</summary>
    Memory,
    /// <summary>The processor, which plays a graphics card.</summary>
    OpenGlWithoutCard,
    Card,
}
