/*
 * Finds a template by path, copies it under a parent and resets the copy's local transform. A
 * missing template or a ContentException is logged and gives null, so callers must check the
 * result.
 */
namespace Zorpa;

/// <summary>Copies of templates that came with the program.</summary>
public static class LibraryResourceHelper
{
    public static SceneObject? InstantiateFromResources(string path, SceneObject? parent)
    {
        var log = Host.Current.Log;
        if (Host.Current.Assets.Find<ObjectTemplate>(path) is not { } template)
        {
            log.Error(null, $"VQMUtil.InstantiateFromResources failed {path} not found");
            return null;
        }
        try
        {
            var copy = template.Instantiate(parent);
            copy.Transform.ResetTransformLocal();
            return copy;
        }
        catch (ContentException)
        {
            log.Error(null, $"VQMUtil.InstantiateFromResources failed to instantiate  {path}");
            return null;
        }
    }

    /// <summary>
    /// Null either when no copy was made or when the copy has no T.
    /// </summary>
    public static T? InstantiateFromResources<T>(string path, SceneObject? parent) where T : class =>
        InstantiateFromResources(path, parent)?.Get<T>();
}
