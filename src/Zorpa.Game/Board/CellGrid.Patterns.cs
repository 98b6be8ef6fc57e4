namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Refills the board so that one shot completes a pattern; false when no place offers itself.</summary>
        public bool BuildSpecialPattern() => false;
    }
}
