namespace Zorpa.Engine;

/// <summary>A bitmap that can be read, made and saved.</summary>
public sealed class Picture(int width, int height)
{
    public int Width => width;
    public int Height => height;
}
