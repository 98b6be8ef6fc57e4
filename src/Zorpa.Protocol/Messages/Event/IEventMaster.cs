namespace PB.Event;

/// <summary>An event of any kind.</summary>
public interface IEventMaster
{
    PBEventMaster? EventMaster { get; }
}
