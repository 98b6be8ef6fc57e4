namespace Zorpa;

// How cubes are cut, and in which colours.
public partial class CubeBubble
{
    private static readonly Pos3[] Sides = [Pos3.LeftUp, Pos3.Up, Pos3.RightUp, Pos3.RightDown, Pos3.Down, Pos3.LeftDown];

    /// <summary>By the value of a cube, from 1: how many faces it has, and at which side the first one begins.</summary>
    private static readonly (int Faces, int Begin)[] Shapes = [(1, 0), (2, 0), (2, 1), (2, 2), (3, 0), (3, 1)];

    public static bool HasShape(int value) => value >= 1 && value <= Shapes.Length;

    /// <summary>The sides that each face covers.</summary>
    private static List<Pos3[]> GetPos3ListFromValue(int value)
    {
        var (faces, begin) = Shapes[value - 1];
        return [.. Sides.Skip(begin).Concat(Sides.Take(begin)).Chunk(Sides.Length / faces)];
    }

    /// <summary>
    /// Different ones, unless the stage has too few. Cubes of one face share what is left, so that every colour comes before
    /// one comes again.
    /// </summary>
    private static List<BubbleID> GetRandomBubbleColors(int faces)
    {
        var left = faces == 1 ? Game.BubbleFactory.ColoursLeftForCubes : [];
        List<BubbleID> colours = [];
        while (colours.Count < faces)
        {
            if (left.Count == 0) left.AddRange(Game.BubbleFactory.GetAllBubbleHashs());
            colours.Add(left.GetRandomItem());
            left.Remove(colours[^1]);
        }
        return colours;
    }
}
