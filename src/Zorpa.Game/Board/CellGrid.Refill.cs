namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Gives every path that begins at a builder its new bubble.</summary>
        public virtual void ReserveBubbleByReserveType() { }

        /// <summary>Each of those bubbles is chosen by itself.</summary>
        public virtual void ReserveBubble() { }

        public static bool IsBestPick() => false;

        public ReserveType GetReserveType() => ReserveType.RANDOM;

        /// <summary>The colours that can be seen on the board, each once.</summary>
        public List<BubbleID> GetBubbleNormalIdsOnGrid() => [];
    }
}
