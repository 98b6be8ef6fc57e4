namespace Zorpa;

/// <summary>Marks a canvas that fits itself to the shape of the screen. Every <see cref="Canvas"/> does so by itself.</summary>
public sealed class CanvasMatcher : Component;
