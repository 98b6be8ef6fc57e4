namespace Zorpa;

/// <summary>
/// The catalogue of everything that content made, the one place that knows the names of bundles and assets. Downloaded
/// bundles answer first, then what came with the program. What is missing is null; what is broken is told and null.
/// </summary>
public static partial class QuentaResources
{
    private static AssetSearches Searches => Host.Current.Service<AssetSearches>();

    /// <summary>Nothing to prepare: an atlas is loaded with the sprites that need it.</summary>
    public static void Init() { }

    public static void Uninit() { }

    /// <summary>Forgets what was missing: a download may have brought it.</summary>
    public static void InitResourceList()
    {
        Searches.NotInBundle.Clear();
        Searches.Nowhere.Clear();
    }

    /// <summary>The asset itself, shared by all: a template's parts can be read, but never come to life.</summary>
    public static T? GetAsset<T>(string bundlePath, string assetName) where T : class
    {
        try
        {
            return Search(bundlePath, assetName, LoadFromBundle<T>, LoadFromResource<T>);
        }
        catch (Exception error)
        {
            Debug.LogError($"Fail to GetAsset : {bundlePath},{assetName}", error.Message);
            return null;
        }
    }

    /// <summary>A new copy of a template, or the part of that kind on it.</summary>
    public static T? GetAssetInstance<T>(string bundlePath, string assetName) where T : class
    {
        try
        {
            if (IsAssetFailLoad(bundlePath, assetName)) return null;
            if (Search(bundlePath, assetName, LoadInstanceFromBundle<T>, LoadInstanceFromResource<T>) is { } copy) return copy;
        }
        catch (Exception error)
        {
            Debug.LogError($"Fail to GetAssetInstance : {bundlePath},{assetName}", error.Message);
        }
        return null;
    }

    public static bool IsAssetFromResources(string bundlePath, string assetName) => Searches.BuiltIn.Contains($"{bundlePath}/{assetName}");

    public static bool IsAssetFailLoad(string bundlePath, string assetName) => Searches.Nowhere.Contains($"{bundlePath}/{assetName}");

    public static T? LoadFromBundle<T>(string bundlePath, string assetName) where T : class =>
        FromBundles(bundlePath, assetName, GetBundle<T>);

    public static T? LoadInstanceFromBundle<T>(string bundlePath, string assetName) where T : class =>
        FromBundles(bundlePath, assetName, (bundle, name) => CopyOf<T>(TemplateIn(bundle, name)));

    public static T? LoadFromResource<T>(string bundlePath, string assetName) where T : class =>
        FromResources(bundlePath, assetName, GetResource<T>);

    public static T? LoadInstanceFromResource<T>(string bundlePath, string assetName) where T : class =>
        FromResources(bundlePath, assetName, path => CopyOf<T>(GetResource<ObjectTemplate>(path)));

    public static T? GetBundle<T>(string bundleName, string assetName) where T : class =>
        AssetBundleLoader.Instance?.LoadAsset<T>(bundleName, assetName)
        ?? PartOf<T>(TemplateIn(bundleName, assetName)?.Prototype);

    public static SceneObject? GetBundleInstance(string bundleName, string assetName) =>
        CopyOf<SceneObject>(TemplateIn(bundleName, assetName));

    public static T? GetResource<T>(string assetPath) where T : class =>
        Host.Current.Assets.FindBuiltIn<T>(assetPath)
        ?? PartOf<T>(Host.Current.Assets.FindBuiltIn<ObjectTemplate>(assetPath)?.Prototype);

    public static SceneObject? GetResourceInstance(string assetPath) => CopyOf<SceneObject>(GetResource<ObjectTemplate>(assetPath));

    public static bool ExistResource<T>(string assetPath) where T : class => GetResource<T>(assetPath) is not null;

    /// <summary>How a thing is drawn travels with the thing itself, so copies from bundles are ready as they are.</summary>
    public static void CheckBundleShader(SceneObject? copy) { }

    private static T? Search<T>(
        string bundlePath, string assetName, Func<string, string, T?> inBundles, Func<string, string, T?> inResources) where T : class
    {
        if (IsAssetFailLoad(bundlePath, assetName)) return null;
        if (IsAssetFromResources(bundlePath, assetName)) return inResources(bundlePath, assetName);
        var found = inBundles(bundlePath, assetName) ?? inResources(bundlePath, assetName);
        if (found is null) Searches.Nowhere.Add($"{bundlePath}/{assetName}");
        return found;
    }

    /// <summary>An asset lies in the bundle of its path, or in one of its own below that.</summary>
    private static T? FromBundles<T>(string bundlePath, string assetName, Func<string, string, T?> load) where T : class
    {
        var own = Join(bundlePath, assetName);
        return FromBundle($"bundles/{bundlePath.TrimEnd('/')}", $"bundles/{own}") ?? FromBundle($"bundles/{own}", $"bundles/{Join(own, assetName)}");

        T? FromBundle(string bundle, string key)
        {
            if (Searches.NotInBundle.Contains(key)) return null;
            var found = load(bundle, assetName);
            if (found is null) Searches.NotInBundle.Add(key);
            return found;
        }
    }

    /// <summary>The same two places in what came with the program.</summary>
    private static T? FromResources<T>(string bundlePath, string assetName, Func<string, T?> load) where T : class
    {
        var path = Join(bundlePath, assetName);
        var found = load(path) ?? load(Join(path, assetName));
        if (found is not null) Searches.BuiltIn.Add(path);
        return found;
    }

    private static ObjectTemplate? TemplateIn(string bundleName, string assetName) =>
        AssetBundleLoader.Instance?.LoadAsset<ObjectTemplate>(bundleName, assetName);

    private static string Join(string path, string name) => path.EndsWith('/') ? path + name : $"{path}/{name}";

    private static T? PartOf<T>(SceneObject? thing) where T : class => thing as T ?? thing?.Get<T>();

    /// <summary>A template without such a part is not copied: nobody would ever remove the copy.</summary>
    private static T? CopyOf<T>(ObjectTemplate? template) where T : class =>
        PartOf<T>(template?.Prototype) is null ? null : PartOf<T>(template!.Instantiate());
}
