namespace Zorpa;

/// <summary>Flies from the shooter to a cell or bubble after a stage is won.</summary>
public class ClearBubbleTrail : CurvedTrail
{
    public void Move(Cell cell, float moveTime) => Fly(cell.Transform.Position, moveTime);

    public void Move(Bubble bubble, float moveTime) => Fly(bubble.Transform.Position, moveTime);
}
