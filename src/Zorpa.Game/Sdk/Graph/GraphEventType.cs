namespace Zorpa.Sdk;

/// <summary>Why somebody writes to friends.</summary>
public enum GraphEventType
{
    GraphEventInvitation = 1,
    GraphEventPresent = 2,
    GraphEventBrags = 3,
    GraphEventReservedMax = 99,
}
