namespace Zorpa.Sdk;

/// <summary>What friends are told about.</summary>
public enum GraphEventType
{
    GraphEventInvitation = 1,
    GraphEventPresent = 2,
    GraphEventBrags = 3,
    GraphEventReservedMax = 99,
}
