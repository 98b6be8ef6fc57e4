namespace Zorpa;

/// <summary>A cube loses the faces that look at popped bubbles of their colour, and goes with the last one.</summary>
public sealed class CubeAroundPop : BaseBubbleComponent
{
    [Authored] public List<PopType> checkPopTypes = [];

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble is not CubeBubble cube || args is not [float delay, _, PopType type, List<Bubble> popped, ..]) return;
        var seconds = delay + Game.POP_DELAY;
        if (checkPopTypes.Contains(type))
        {
            foreach (var neighbour in popped) cube.RenewCube(neighbour.ID, neighbour.Pos3 - cube.Pos3, seconds);
        }
        if (!cube.IsCompleted()) return;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(seconds, [Game.Grid.PickBubbleIgnorePickableAt(cube.Pos3)], PopType.NoAroundPop));
    }
}
