namespace Zorpa;

/// <summary>The upper end of a jump: bubbles sink into it.</summary>
public class WarpStartCell : Cell;
