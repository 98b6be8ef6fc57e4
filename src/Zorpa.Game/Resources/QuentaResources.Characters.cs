/*
 * Finds a character's body, skill and data by cutting the group off the id and using it as the
 * folder. Lookups with a fallback try the asked id first, then the default's assets. Skill
 * previews take a further step: the name of the map or material is read from the character's
 * shared data, then loaded from a folder common to all characters.
 */
namespace Zorpa;

/// <summary>
/// Characters by their id, which is a group and a costume: "Wenri_Basic". Wenri stands in for whoever is missing.
/// </summary>
public static partial class QuentaResources
{
    /// <summary>
    /// The group must stay the part of the id before "_", because both are put together into one
    /// path.
    /// </summary>
    private const string DefaultGroup = "Wenri", DefaultId = "Wenri_Basic";

    /// <summary>
    /// "Wenri_Basic" is sought as that asset in "character/Wenri".
    /// </summary>
    public static T? Character<T>(string characterId) where T : class =>
        OfGroup(characterId, group => GetAssetInstance<T>($"character/{group}", characterId)) is { } character
            ? Named(character, characterId)
            : DefaultCharacter<T>(characterId);

    public static T? DefaultCharacter<T>(string characterId) where T : class
    {
        if (GetAssetInstance<T>($"character/{DefaultGroup}", DefaultId) is not { } character) return null;
        ObjectOf(character)!.Name = characterId;
        return Named(character, characterId);
    }

    public static T? CharacterSkill<T>(string characterId) where T : class =>
        OfGroup(characterId, group => GetAssetInstance<T>($"character/{group}_Skill", $"{characterId}_Skill")) ?? DefaultCharacterSkill<T>();

    public static T? DefaultCharacterSkill<T>() where T : class =>
        GetAssetInstance<T>($"character/{DefaultGroup}_Skill", $"{DefaultId}_Skill");

    public static SceneObject? CharacterGd(string characterId) =>
        OfGroup(characterId, group => GetAssetInstance<SceneObject>($"character/{group}", $"{characterId}_Gd")) ?? DefaultCharacterGd();

    public static SceneObject? DefaultCharacterGd() => GetAssetInstance<SceneObject>($"character/{DefaultGroup}", $"{DefaultId}_Gd");

    /// <summary>
    /// Shared data for reading, where CharacterGd makes a copy.
    /// </summary>
    public static SceneObject? GetCharacterGd(string characterId) =>
        OfGroup(characterId, group => GetAsset<SceneObject>($"character/{group}", $"{characterId}_Gd")) ?? GetDefaultCharacterGd();

    public static SceneObject? GetDefaultCharacterGd() => GetAsset<SceneObject>($"character/{DefaultGroup}", $"{DefaultId}_Gd");

    public static bool ExistCharacter(string characterId) =>
        OfGroup(characterId, group => GetAsset<SceneObject>($"character/{group}", characterId)).Exists();

    /// <summary>The board on which a character shows its skill, as text.</summary>
    public static string? SkillPreviewMap(string characterId) =>
        ForPreview<string>("SkillPreviewMap", characterId, skill => skill.PreviewMapName) ?? DefaultSkillPreviewMap();

    public static string? DefaultSkillPreviewMap() => GetAsset<string>("character/SkillPreviewMap", "skill_preview_map_01");

    public static SkillPreviewMaterial? SkillPreviewMaterial(string characterId) =>
        ForPreview<SkillPreviewMaterial>("SkillPreviewMaterial", characterId, skill => skill.PreviewMaterialName)
        ?? DefaultSkillPreviewMaterial();

    public static SkillPreviewMaterial? DefaultSkillPreviewMaterial() =>
        GetAsset<SkillPreviewMaterial>("character/SkillPreviewMaterial", "skill_preview_material_01");

    private static T? ForPreview<T>(string folder, string characterId, Func<CharacterSkillGd, string> nameOf) where T : class
    {
        // An empty id must stop here, or GetCharacterGd would fall back to the default character
        // and its preview would be taken. An unknown id does go that way.
        if (characterId == "" || GetCharacterGd(characterId)?.Get<CharacterSkillGd>() is not { } skill) return null;
        // A character that names no preview gives null, and the caller's ?? then picks number 01.
        return nameOf(skill) is var name and not "" ? GetAsset<T>($"character/{folder}", name) : null;
    }

    /// <summary>Null for an id without a group.</summary>
    private static T? OfGroup<T>(string characterId, Func<string, T?> find) where T : class =>
        characterId.Split('_')[0] is var group and not "" ? find(group) : null;

    private static T Named<T>(T character, string characterId) where T : class
    {
        if (ObjectOf(character)?.Get<CharacterBody>() is { } body) body.ChangeCharacterId(characterId.ToLowerInvariant());
        return character;
    }

    /// <summary>
    /// A copy is either the object itself or a part on it; anything else gives null.
    /// </summary>
    private static SceneObject? ObjectOf(object copy) => copy as SceneObject ?? (copy as Component)?.Object;
}
