namespace Zorpa;

/// <summary>The lower end of a jump. It takes its bubbles from a start that lies anywhere on the board.</summary>
public class WarpDestCell : Cell;
