namespace Zorpa;

/// <summary>An actor without a part of its own.</summary>
public class AlarmController : BaseActor;
