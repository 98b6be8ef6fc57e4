namespace Zorpa.Engine;

/// <summary>To which side lines lean.</summary>
public enum TextAlign { Left, Center, Right }
