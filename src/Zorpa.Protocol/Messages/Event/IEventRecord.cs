namespace PB.Event;

/// <summary>What the player has done in an event.</summary>
public interface IEventRecord
{
    int EventNo { get; }
}
