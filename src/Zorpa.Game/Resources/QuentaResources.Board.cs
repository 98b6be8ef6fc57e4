/*
 * Turns ids and enum values into a bundle path and an asset name, and leaves the search to the
 * catalogue. GetAssetInstance gives a new copy to put on the board, GetAsset the shared asset to
 * read or test. A search that finds nothing is remembered, so the same request stays null until
 * InitResourceList.
 */
namespace Zorpa;

/// <summary>What lies on the board and around it.</summary>
public static partial class QuentaResources
{
    /// <summary>
    /// For "red" the asset is "red_Bubble", sought in the bundle "bundles/bubbles" and then in
    /// "bundles/bubbles/red_Bubble".
    /// </summary>
    public static Bubble? Bubble(string bubbleId) => GetAssetInstance<Bubble>("bubbles", $"{bubbleId}_Bubble");

    public static Bubble? BubbleAsset(string bubbleId) => GetAsset<Bubble>("bubbles", $"{bubbleId}_Bubble");

    public static Bubble? SpecialBubble(string bubbleType) => GetAssetInstance<Bubble>($"specialbubbles/{bubbleType}", bubbleType);

    public static BaseAnimatingSprite? SpecialBubbleAnimatingSprite(string bubbleType, string spriteName) =>
        GetAssetInstance<BaseAnimatingSprite>($"specialbubbles/{bubbleType}", spriteName);

    /// <summary>
    /// The enum member's name is part of the asset's name, so renaming a member loses its material.
    /// </summary>
    public static BubbleMaterial? BubbleMaterial(BubbleType type) => GetAsset<BubbleMaterial>("bubblematerials", $"{type}BubbleMaterial");

    public static Cell? Cell(Cell.CellType type) => GetAssetInstance<Cell>("cell", $"cell_{type}");

    public static SceneObject? OnCellObject(OnCellObjectType type, string assetName) =>
        GetAssetInstance<SceneObject>($"oncellobject/{type}", assetName);

    /// <summary>Whether a map can name it: what only comes in several shapes is laid out by the game.</summary>
    public static bool ExistOnCellObject(OnCellObjectType type) => GetAsset<SceneObject>($"oncellobject/{type}", $"{type}").Exists();

    /// <summary>
    /// The slash at the end does no harm to the search: Join adds no second one, and FromBundles
    /// trims it.
    /// </summary>
    public static Shooter? Shooter(string assetName) => GetAssetInstance<Shooter>("ingame/shooter/", assetName);

    public static T? InGameView<T>(string viewName) where T : class => GetAssetInstance<T>("ingameview", viewName);

    public static SceneObject? InGameBg(string backgroundId) => GetAssetInstance<SceneObject>("ingamebg", backgroundId);

    public static SceneObject? Item(string itemId) => GetAssetInstance<SceneObject>("gameitem", itemId);

    public static bool ExistItem(string itemId) => GetAsset<SceneObject>("gameitem", itemId).Exists();

    public static GameConditionComponent? GameCondition(string mode, string conditionName) =>
        GetAsset<GameConditionComponent>($"gamecondition/{mode}", conditionName);

    public static T? Effect<T>(string effectName) where T : class => GetAssetInstance<T>("effect", effectName);

    /// <summary>
    /// Answers with the shared effect, not with yes or no; nothing is copied.
    /// </summary>
    public static T? ExistEffect<T>(string effectName) where T : class => GetAsset<T>("effect", effectName);
}
