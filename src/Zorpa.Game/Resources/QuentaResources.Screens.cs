namespace Zorpa;

[Later("the catalogue of all content")]
public static partial class QuentaResources
{
    public static SceneObject? UI<T>() => null;
}
