namespace Zorpa.Engine;

/// <summary>Content that can't be used, with the place to mend.</summary>
public sealed class ContentException(string file, int line, string problem) : Exception($"{file}({line}): {problem}")
{
    public string File => file;
    public int Line => line;
    public string Problem => problem;
}
