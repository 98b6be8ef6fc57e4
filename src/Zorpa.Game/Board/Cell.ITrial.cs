namespace Zorpa;

public partial class Cell
{
    /// <summary>What lies where while somebody tries what would happen; the board itself stays as it is.</summary>
    public interface ITrial
    {
        /// <summary>The uppermost bubble of a cell.</summary>
        Bubble? TopOf(Cell cell);

        /// <summary>Takes it, if it can be taken.</summary>
        Bubble? Pick(Cell cell);

        void Put(Cell cell, Bubble bubble);
    }
}
