/*
 * Fills two lists, bundles and their assets, and loads the chosen pair through the matching
 * `QuentaResources` call. The result hangs below the world pivot or the screen pivot, depending on
 * the bundle, and is remembered so that the next load or the clear button can destroy it. Bundles
 * without such a call lead to a message or to nothing at all.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Shows one asset of a bundle alone, loaded as the game loads it.</summary>
public sealed class BundleTestSceneManager : Component
{
    private const string NotThere = "해당 번들의 Load() 함수가\n구현되지 않았습니다.";
    private const string Unknown = "해당 번들이 없거나,\n번들 이름에 오류가 있습니다.\n번들 이름 : ";

    /// <summary>The catalogue adds it by itself.</summary>
    private const string MissionEnding = "_mission";

    private SceneObject? _loadedBundleInstance;

    [Authored] public DropDown BundleList { get; set; } = null!;
    [Authored] public DropDown AssetList { get; set; } = null!;
    [Authored] public Text Message { get; set; } = null!;

    /// <summary>For things of the world.</summary>
    [Authored] public SceneObject BundlePivot { get; set; } = null!;

    /// <summary>For parts of screens.</summary>
    [Authored] public SceneObject BundleUIPivot { get; set; } = null!;

    [Authored] public Button LoadButton { get; set; } = null!;
    [Authored] public Button ClearButton { get; set; } = null!;

    /// <summary>The folders of a bundle or, where it has none, its templates.</summary>
    public void UpdateAssetList()
    {
        var bundle = BundleList.Words.Value;
        var folders = Host.Assets.BuiltInFolders<ObjectTemplate>(bundle).ToList();
        // Names carry the bundle and one separator in front, which are cut off: for "effect" the
        // first seven characters go. Folders come without this cut.
        AssetList.Offer(folders.Count > 0 ? folders : Host.Assets.BuiltInNames<ObjectTemplate>(bundle).Select(name => name[(bundle.Length + 1)..]));
    }

    public void OnClickLoadButton()
    {
        // The old instance goes first, since `Show` overwrites the field and would lose hold of
        // it.
        OnClickClearButton();
        SetMessage(false, "");
        var (bundle, asset) = (BundleList.Words.Value, AssetList.Words.Value);
        switch (bundle)
        {
            // All friends are made alike.
            case "bubbles": Show(QuentaResources.Bubble("Durva")?.Object, BundlePivot); break;
            case "specialbubbles": Show(QuentaResources.SpecialBubble(asset)?.Object, BundlePivot); break;
            case "effect": Show(QuentaResources.Effect<SceneObject>(asset), BundlePivot); break;
            // The ending is taken off because the catalogue adds it again: "x_mission" is asked
            // for as "x".
            case "mission": Show(QuentaResources.Mission(asset.Replace(MissionEnding, "", StringComparison.Ordinal)), BundleUIPivot); break;
            case "entry_mission": Show(QuentaResources.EntryMissionByName(asset), BundleUIPivot); break;
            case "ingame" or "ingameview" or "common" or "thumbnails": SetMessage(true, NotThere); break;
            // These leave the stage empty and without a message, unlike unknown names, which fall
            // to the default.
            case "atlas" or "mytown" or "character": break;
            default: SetMessage(true, Unknown + bundle); break;
        }
    }

    public void OnClickClearButton() => ClearBundleInstance();

    public void ClearBundleInstance()
    {
        _loadedBundleInstance?.Destroy();
        // Forgetting it makes a second clear harmless.
        _loadedBundleInstance = null;
    }

    public void SetMessage(bool isSeen, string words) => (Message.Object.IsActive, Message.Value) = (isSeen, words);

    protected override void OnStarted()
    {
        AssetBundleLoader.Instance.Initialize();
        BundleList.Offer(Host.Assets.BuiltInFolders<ObjectTemplate>(""));
        // Called by hand because the change handler is attached a line later.
        UpdateAssetList();
        BundleList.List.Changed += _ => UpdateAssetList();
        LoadButton.Clicked += OnClickLoadButton;
        ClearButton.Clicked += OnClickClearButton;
        SetMessage(false, "");
    }

    private void Show(SceneObject? thing, SceneObject pivot)
    {
        // Null is stored as well when nothing was loaded, and the steps below are then skipped.
        _loadedBundleInstance = thing;
        thing?.SetParent(pivot, keepWorld: false);
        // Whatever place, size or turn the template brought along is reset, so the pivot alone
        // decides where it appears.
        if (thing?.Transform is { } place)
            (place.LocalPosition, place.LocalScale, place.LocalRotation) = (Vector3.Zero, Vector3.One, Quaternion.Identity);
    }
}
