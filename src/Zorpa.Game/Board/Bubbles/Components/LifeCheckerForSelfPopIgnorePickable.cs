namespace Zorpa;

/// <summary>Without lives the bubble pops in its own right, whatever its cell says.</summary>
public sealed class LifeCheckerForSelfPopIgnorePickable : LifeCheckerForSelfPop
{
    protected override Bubble? PickAt(Pos3 place) => Game.Grid.PickBubbleIgnorePickableAt(place);
}
