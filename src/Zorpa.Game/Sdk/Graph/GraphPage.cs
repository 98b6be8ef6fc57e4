namespace Zorpa.Sdk;

/// <summary>A part of a longer list.</summary>
public abstract class GraphPage<T> : Record<T> where T : GraphPage<T>
{
    public int offset { get; set; }
    public int limit { get; set; }

    /// <summary>In this part.</summary>
    public int count { get; set; }

    /// <summary>In the whole list.</summary>
    public int total { get; set; }
}
