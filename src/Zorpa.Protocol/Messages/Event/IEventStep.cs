namespace PB.Event;

/// <summary>One element of an event, or the player's progress on it.</summary>
public interface IEventStep
{
    int Seq { get; }
}
