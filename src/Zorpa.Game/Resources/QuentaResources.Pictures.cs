namespace Zorpa;

/// <summary>Pictures and fonts that are chosen while the game runs.</summary>
public static partial class QuentaResources
{
    private const string DefaultThumbnails = "DefaultThumbnail";
    private const string TextBalloons = "ui_textballoon_atlas";

    /// <summary>An atlas that a sprite needs is loaded with it, so somebody who asks here has a tag of his own.</summary>
    public static void CommonAtlasRequest(string atlasTag, Action<SpriteAtlas> callback)
    {
        if (FindAtlas(atlasTag) is { } atlas) callback(atlas);
        else Debug.LogWarning(atlasTag, "is null, Please check 'Atlas Resource'");
    }

    /// <summary>Decorations and zones of a town have their atlases together: "dc_town1_sofa" in "atlas/town1".</summary>
    public static string GetAtlasBundlePath(string atlasTag) =>
        atlasTag.Split('_') is ["dc" or "zn", var town, ..] ? $"atlas/{town}" : "atlas";

    public static SpriteAtlas? GetAtlas(string atlasName) => GetResource<SpriteAtlas>($"atlas/{atlasName}") ?? FindAtlas(atlasName);

    public static Sprite? TextBalloonSprite(string spriteName) =>
        GetAsset<SpriteAtlas>($"atlas/{TextBalloons}", TextBalloons)?.GetSprite(spriteName);

    public static Sprite? GradeThumbnail(string grade) => GetAsset<Sprite>("thumbnails/grade", $"icon_grade_{grade.ToLowerInvariant()}");

    public static Sprite? LoadingThumbnail(string name) => GetAsset<Sprite>("thumbnails/loading", name);

    public static Sprite? PhotoThumbnail(string resourceId) => Thumbnail("photo", resourceId);

    public static Sprite? BubbleThumbnail(string resourceId) => Thumbnail("bubbles", resourceId);

    /// <summary>What a group of characters can do: "wenri".</summary>
    public static Sprite? SkillThumbnail(string groupId) => GetAsset<Sprite>("skills", groupId);

    public static Sprite? PhotoSetThumbnail(string resourceId) => Thumbnail("photo_set", resourceId);

    public static Sprite? AchievementThumbnail(string achievementType) => Thumbnail("Achievement", achievementType);

    public static Sprite? GetDefaultThumbnail() => GetAsset<Sprite>(DefaultThumbnails, "noimage");

    public static Font? DefaultFont() => GetResource<Font>("Font/VessaBold");

    public static Font? Font(string fontName) => (fontName == "" ? null : GetAsset<Font>("font", fontName)) ?? DefaultFont();

    public static FontDataObject.FontDataSet? FontDataSet(string dataKey) =>
        GetResource<FontDataObject>("Font/FontData")?.DataSet.FirstOrDefault(set => set.Id == dataKey);

    private static SpriteAtlas? FindAtlas(string name) => GetAsset<SpriteAtlas>($"{GetAtlasBundlePath(name)}/{name}", name);

    private static Sprite? Thumbnail(string folder, string name) => GetAsset<Sprite>($"thumbnails/{folder}", name) ?? GetDefaultThumbnail();
}
