namespace Zorpa;

/// <summary>A picture that is another one of its atlas in each language.</summary>
public sealed class ImageExpension : Image
{
    [Authored] private string _atlasName = "";
    [Authored] private string _koImageName = "";
    [Authored] private string _jaImageName = "";
    [Authored] private string _twImageName = "";
    [Authored] private string _thImageName = "";
    [Authored] private string _enImageName = "";

    public void SetImageLocaleTo(string language) => UpdateImageLocale(language switch
    {
        Setting.Languages.KOREA => _koImageName,
        Setting.Languages.JAPAN => _jaImageName,
        Setting.Languages.TAIWAN => _twImageName,
        Setting.Languages.THAILAND => _thImageName,
        Setting.Languages.ENGLISH => _enImageName,
        _ => "",
    });

    /// <summary>It becomes as large as the picture. Without that one it stays as it is.</summary>
    public void UpdateImageLocale(string spriteName)
    {
        if (_atlasName == "" || spriteName == "" || QuentaResources.GetAtlas(_atlasName)?.GetSprite(spriteName) is not { } sprite) return;
        Sprite = sprite;
        Object.Area?.Resize(sprite.Size);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        (Tint, IsTouchable) = (Colour.White, false);
        SetImageLocaleTo(Setting.Language);
    }
}
