using System.Numerics;

namespace Zorpa;

public sealed partial class Util
{
    /// <summary>The active T of the loaded scenes, or a new one. Nobody remembers it: each call searches.</summary>
    public static T GetSingletoneComponent<T>() where T : Component, new() =>
        Host.Current.Scenes.Find<T>() ?? GetNewObjectComponent<T>();

    public static T GetNewObjectComponent<T>() where T : Component, new() => new SceneObject($"_{typeof(T).Name}").Add<T>();

    /// <summary>Every active T of the loaded scenes; T may be an interface.</summary>
    public static List<T> FindObjectOfClassType<T>() where T : class => Host.Current.Scenes.FindAll<T>();

    public static void ChangeLayersRecursively(SceneObject thing, string layer) => thing.SetLayer(layer, recursive: true);

    /// <summary>Where a point of the world lies on a canvas, measured from its pivot.</summary>
    public static Vector2 WorldToCanvasPosition(Area canvas, Camera camera, Vector3 world) =>
        (camera.WorldToViewport(world) - canvas.Pivot) * canvas.Size;
}
