using PB.Enum;

namespace PB.Event;

/// <summary>An event that can have its picture at the side of the town.</summary>
public interface IHomeEvent : IEventMaster
{
    PBHomeIconType HomeIconType { get; }
}
