/*
 * Makes screens, pages, icons and town pieces as new copies, mostly by way of GetAssetInstance
 * with a folder for each kind. A screen can be asked for by type: UI reads the bundle name from
 * the type's attribute and passes it to UI_ByName. UI_ComingWith reads shared assets instead, so
 * looking through screens creates none.
 */
using System.Reflection;

namespace Zorpa;

/// <summary>Screens, the town and all that presents something.</summary>
public static partial class QuentaResources
{
    /// <summary>The screen that a type names with <see cref="BundleableAttribute"/>.</summary>
    public static SceneObject? UI(Type type)
    {
        // The attribute has to stand on the type itself; a screen derived from a marked one needs
        // its own.
        if (type.GetCustomAttribute<BundleableAttribute>(inherit: false) is { } screen) return UI_ByName(screen.BundleName);
        Debug.LogError(type, "has no bundleable attribute.");
        return null;
    }

    public static SceneObject? UI<T>() => UI(typeof(T));

    public static SceneObject? UI_ByName(string resourceName) => GetAssetInstance<SceneObject>("ui", resourceName);

    /// <summary>The parts of that kind on all screens that may come with something, as data.</summary>
    public static IEnumerable<T> UI_ComingWith<T>(string word) where T : class =>
        Host.Current.Assets.ComingWith(word, "ui").Select(name => GetAsset<T>("ui", name)).OfType<T>();

    public static WebPage? Page(string name) => GetAssetInstance<WebPage>("pages", name);

    public static WebView? WebView() => GetAssetInstance<WebView>("pages", "view");

    /// <summary>
    /// Comes from built-in content alone, so a download can't replace it. Without GetAssetInstance
    /// around it, an exception reaches the caller and a miss is not remembered.
    /// </summary>
    public static SceneObject? UIManager() => GetResourceInstance("Managers/UIManager");

    public static SceneObject? Loading(LoadingManager.LoadingFlag flag) => GetAssetInstance<SceneObject>("loading", $"{flag}Loading");

    public static SceneObject? EventIcon(string iconName) => GetAssetInstance<SceneObject>($"EventIcon/{iconName}", iconName);

    public static SceneObject? Mission(string goalType) => GetAssetInstance<SceneObject>("mission", $"{goalType}_Mission");

    public static SceneObject? EntryMissionByName(string assetName) => GetAssetInstance<SceneObject>("entry_mission", assetName);

    /// <summary>
    /// The mode's name is in both folder and asset, so renaming an enum member breaks both.
    /// </summary>
    public static SceneObject? ModeIcon(GameMode mode) => GetAssetInstance<SceneObject>($"modeicon/{mode}_Mode", $"{mode}_Mode");

    public static SceneObject? HomeInstance(string templatePath, string name) => GetAssetInstance<SceneObject>($"home/{templatePath}", name);

    /// <summary>A lesson that nobody has taken yet: its steps change while they are taken.</summary>
    public static TutorialMaterial? Tutorial(string tutorialName) =>
        GetAsset<DataTemplate>($"tutorial/{tutorialName}", "Material")?.Make<TutorialMaterial>();

    /// <summary>
    /// A copy of the view only; the steps come separately from Tutorial.
    /// </summary>
    public static TutorialView? TutorialView() => GetAssetInstance<TutorialView>("tutorial", "TutorialView");

    public static VideoClip? GetVideoClip(string videoName) => GetAssetInstance<VideoClip>($"video/{videoName}", videoName);
}
