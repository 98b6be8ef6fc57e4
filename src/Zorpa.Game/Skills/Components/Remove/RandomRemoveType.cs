namespace Zorpa;

/// <summary>Along which line chance moves the shape of a skill.</summary>
public enum RandomRemoveType { None, Horizontal, Vertical }
