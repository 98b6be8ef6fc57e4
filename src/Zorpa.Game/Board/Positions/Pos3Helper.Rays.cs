/*
 * Lists the places on a ray from a given place, nearest first: each public method picks a
 * direction and Ray repeats that step. The board isn't consulted, so a ray can run past its edge.
 */
namespace Zorpa;

// Straight lines of so many steps, with or without the place they start from.
public static partial class Pos3Helper
{
    public static List<Pos3> UpLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.Up, length, withThis);

    public static List<Pos3> DownLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.Down, length, withThis);

    public static List<Pos3> LeftUpLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.LeftUp, length, withThis);

    public static List<Pos3> RightUpLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.RightUp, length, withThis);

    public static List<Pos3> LeftDownLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.LeftDown, length, withThis);

    public static List<Pos3> RightDownLists(Pos3 p, int length, bool withThis) => Ray(p, Pos3.RightDown, length, withThis);

    private static List<Pos3> Ray(Pos3 from, Pos3 step, int length, bool withThis)
    {
        var ray = new List<Pos3>();
        // Length counts steps: 2 gives three places with the start and two without. At 0 only the
        // start can remain, and below 0 the list is empty.
        for (var i = withThis ? 0 : 1; i <= length; i++) ray.Add(from + step * i);
        return ray;
    }
}
