namespace PB.Event;

/// <summary>Something that comes once for each language.</summary>
public interface ILocalized
{
    string Lang { get; }
}
