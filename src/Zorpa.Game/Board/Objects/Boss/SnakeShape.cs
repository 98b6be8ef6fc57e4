using System.Numerics;

namespace Zorpa;

/// <summary>
/// Shows the parts of the boss as one living body: a hose that follows the bends of its way without a gap, swells and sways
/// as it creeps, and comes out of the dark of its burrow. Places on the way are counted in cells from there.
/// </summary>
/// <param name="way">From the burrow to the pot.</param>
internal sealed class SnakeShape(IReadOnlyList<Pos3> way, Strand furrow)
{
    /// <summary>Of a strand, for each cell that it is long.</summary>
    private const int Joints = 8;

    /// <summary>World units from the middle of the hose to its edge, and of the furrow in which it creeps.</summary>
    private const float Radius = 0.18f, FurrowRadius = 0.3f;

    /// <summary>The share by which it swells, how many cells lie between two swellings, and how many pass in a second.</summary>
    private const float Swelling = 0.08f, SwellingLength = 2.7f, SwellingRate = 0.75f;

    /// <summary>The same for how far it sways, in world units.</summary>
    private const float Swaying = 0.035f, SwayingLength = 3.4f, SwayingRate = 0.35f;

    /// <summary>So many cells out of its burrow it is seen, and in full light.</summary>
    private const float Depth = 0.2f, Shade = 0.6f;

    /// <summary>How far the head leans where it goes, in degrees.</summary>
    private const float Lean = 9;

    private static readonly Colour Dark = Colour.Parse("#33241F");

    /// <param name="bodies">From the tail to the head.</param>
    /// <param name="reach">Where the head is.</param>
    /// <param name="time">Seconds that it has lived.</param>
    public void Show(IReadOnlyList<BaseAnimatingSprite> bodies, float reach, float time)
    {
        LayFurrow();
        var tail = reach - (bodies.Count - 1);
        for (var i = 0; i < bodies.Count; i++) Put(bodies[i].Transform, tail + i, time, isHead: i == bodies.Count - 1);
        for (var i = 0; i < bodies.Count; i++)
        {
            var girth = GirthOf(bodies[i]);
            var behind = (girth + GirthOf(bodies[Math.Max(i - 1, 0)])) / 2;
            var ahead = (girth + GirthOf(bodies[Math.Min(i + 1, bodies.Count - 1)])) / 2;
            Lay(bodies[i].Object.Find<Strand>()!, tail + i, time, (behind, girth, ahead));
        }
    }

    /// <summary>Where it looks when it is there, one unit far.</summary>
    public Vector2 Along(float place)
    {
        var (from, through, to, share) = BendAt(place);
        return Vector2.Normalize(Vector2.Lerp(through - from, to - through, share));
    }

    /// <summary>As thick as its animation makes it.</summary>
    private static float GirthOf(BaseAnimatingSprite body) => Vector3.TransformNormal(Vector3.UnitY, body.Transform.Matrix).Length();

    private static Vector2 Left(Vector2 along) => new(-along.Y, along.X);

    private static float Wave(float turns) => MathF.Sin(MathF.Tau * turns);

    private void LayFurrow()
    {
        furrow.Clear();
        for (var joint = 0; joint <= (way.Count - 1) * Joints; joint++)
        {
            var place = (float)joint / Joints;
            // There and back through the sprite, so that it goes on without a seam.
            Add(furrow, At(place), Left(Along(place)) * FurrowRadius, MathF.Abs(place % 2 - 1), Colour.White);
        }
    }

    private void Put(Transform part, float place, float time, bool isHead)
    {
        var along = Along(place);
        part.Position = new Vector3(Game.Grid.Transform.Position.AsVector2() + Swayed(place, time), part.Position.Z);
        part.LocalAngle = isHead ? -Lean * along.X : float.RadiansToDegrees(MathF.Atan2(along.Y, along.X));
    }

    /// <summary>From the part behind to this one, or from the burrow.</summary>
    private void Lay(Strand skin, float end, float time, (float Behind, float Own, float Ahead) girth)
    {
        skin.Clear();
        var start = Math.Max(end - 1, 0);
        for (var joint = 0; joint <= Joints; joint++)
        {
            var place = float.Lerp(start, end, (float)joint / Joints);
            var share = place - end + 1;
            var swollen = share < 0.5f ? float.Lerp(girth.Behind, girth.Own, share * 2) : float.Lerp(girth.Own, girth.Ahead, share * 2 - 1);
            var radius = Radius * swollen * (1 + Swelling * Wave(place / SwellingLength - time * SwellingRate));
            var light = Colour.Lerp(Dark, Colour.White, Math.Min(place / Shade, 1)).WithAlpha(Math.Min(place / Depth, 1));
            Add(skin, Swayed(place, time), Left(Along(place)) * radius, share, light);
        }
    }

    private static void Add(Strand strand, Vector2 place, Vector2 across, float share, Colour colour) =>
        strand.Add(Game.Grid.Transform.Position.AsVector2() + place, across, share, colour);

    private Vector2 Swayed(float place, float time) =>
        At(place) + Left(Along(place)) * (Swaying * Math.Min(place, 1) * Wave(place / SwayingLength - time * SwayingRate));

    private Vector2 At(float place)
    {
        var (from, through, to, share) = BendAt(place);
        return Vector2.Lerp(Vector2.Lerp(from, through, share), Vector2.Lerp(through, to, share), share);
    }

    /// <summary>Each cell is crossed from the middle of one edge to that of another, and on the way drawn to its own middle.</summary>
    private (Vector2 From, Vector2 Through, Vector2 To, float Share) BendAt(float place)
    {
        var cell = Math.Clamp((int)MathF.Round(place), 0, way.Count - 1);
        var middle = Middle(cell);
        var from = cell > 0 ? (Middle(cell - 1) + middle) / 2 : middle + (middle - Middle(1)) / 2;
        var to = cell < way.Count - 1 ? (middle + Middle(cell + 1)) / 2 : middle + (middle - Middle(cell - 1)) / 2;
        return (from, middle, to, place - cell + 0.5f);
    }

    private Vector2 Middle(int cell) => way[cell].ToVector3().AsVector2();
}
