namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>The stage's view has opened again.</summary>
        public void ReOpenInGame() { }

        /// <summary>Every bubble goes back to its pool.</summary>
        public void OnCloseGameScene() { }
    }
}
