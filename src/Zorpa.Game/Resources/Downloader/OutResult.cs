namespace Zorpa;

/// <summary>What a routine leaves for whoever waits for it.</summary>
public class OutResult<T>
{
    public T? value { get; set; }
}
