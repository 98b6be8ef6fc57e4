/*
 * Opens a town with every deco placed, then lays the walkable ground and a crowd of visitors over
 * it. Open prepares the town and adds this component to it; OnCreated does the rest, from framing
 * the camera to building the navigation map, drawing it and placing the walkers.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Fills the town with visitors, and draws where they can walk: what is in the way in red, corners as dots.</summary>
public sealed class WalkersShow : Component
{
    private const int Walkers = 40;

    /// <summary>Forms are drawn in reference pixels.</summary>
    private const float PixelsPerUnit = 100;

    private static readonly Dictionary<PolyMapType, Colour> GroundColours = new()
    {
        [PolyMapType.Building] = Colour.Parse("#1E62B0"),
        [PolyMapType.Road] = Colour.Parse("#C98A12"),
    };

    private static readonly Colour ObstacleColour = Colour.Parse("#D83A2E");

    /// <param name="wonStages">They decide how much of the town is open.</param>
    public static SceneObject Open(Host host, int wonStages)
    {
        SampleGame.Begin();
        var decos = MasterData.GetAllSpots().SelectMany(spot => MasterData.GetDecos(spot.Id));
        // Every spot's decos are handed over, so the ground is shown with all the obstacles they
        // bring.
        SampleTown.Open(host, wonStages, [.. decos.Select(deco => deco.Id)]);
        return Home.Instance.Object.Add<WalkersShow>().Object;
    }

    protected override void OnCreated()
    {
        // The camera keeps its depth and centres on the town's touch area. Its size is half the
        // visible height, so the area fills the view from top to bottom.
        var town = Home.Town!.AreaInteraction!.Object.Need<TouchBox>().Bounds;
        var camera = HomeCamera.MainCamera!;
        (camera.Transform.Position, camera.Size) = (new Vector3(town.Center, camera.Transform.Position.Z), town.Height / 2);
        // Must come before the drawing, which reads the polygons and nodes of the generated maps.
        PolyNav2D.Instance.GenerateMap();
        foreach (var (type, colour) in GroundColours) Draw(PolyNav2D.Instance.GetPolyMap(type)!, colour);
        // Characters repeat once the list runs out: with 15 of them, walker 15 gets the first
        // again. An empty list would fail on the remainder by zero.
        var ids = MasterData.GetAllCharacters().Select(character => character.Id).ToList();
        for (var i = 0; i < Walkers; i++)
            Home.Characters!.PlaceHomeCharacter(CharacterManager.InstantiateCharacter(ids[i % ids.Count])!).SetRandomPosition();
    }

    private void Draw(PolyMap map, Colour colour)
    {
        foreach (var polygon in map.MovablePolygons) Draw(polygon, colour);
        foreach (var polygon in map.ObstaclePolygons) Draw(polygon, ObstacleColour);
        foreach (var node in map.Nodes)
        {
            // The position is in world units and needs no scaling, unlike the size, which is 12
            // reference pixels.
            var dot = Add("Node", colour, 1);
            (dot.Form, dot.Size, dot.Fill) = (ShapeForm.Ellipse, new Vector2(12), colour);
            dot.Transform.Position = new Vector3(node.Position, 0);
        }
    }

    private void Draw(Polygon polygon, Colour colour)
    {
        var line = Add("Edge", colour, 4);
        (line.Form, line.Fill) = (ShapeForm.Polygon, colour.WithAlpha(0.12f));
        // Map points are in units but outlines in pixels, so (1.5, 2) becomes (150, 200).
        line.Outline = new Outline([.. polygon.Points.Select(point => point * PixelsPerUnit)]);
    }

    private Shape Add(string name, Colour colour, float width)
    {
        // Each shape hangs under the town's object and goes when that does. It takes no touches,
        // which leaves the town beneath usable.
        var shape = new SceneObject(name, Object).Add<Shape>();
        (shape.Stroke, shape.StrokeWidth, shape.IsTouchable, shape.Order) = (colour, width, false, 1000);
        return shape;
    }
}
