namespace Zorpa.Engine;

/// <summary>Content that can't be used, with the place to mend.</summary>
public sealed class ContentException(string file, int line, string message) : Exception($"{file}({line}): {message}")
{
    public string File => file;
    public int Line => line;
}
