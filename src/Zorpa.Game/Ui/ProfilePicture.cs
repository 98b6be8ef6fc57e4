namespace Zorpa;

/// <summary>The picture of a player, on the object that shows it. Who has none gets the one that the template has.</summary>
public sealed class ProfilePicture : Component
{
    private Image _image = null!;
    private Sprite? _default;
    private Routine? _loading;
    private string _pictureUrl = "";

    /// <param name="pictureUrl">An address, or the name of one of the game's own pictures. Empty for none.</param>
    public void Show(string pictureUrl)
    {
        _pictureUrl = pictureUrl;
        if (IsRunning) Load();
    }

    protected override void OnCreated()
    {
        _image = Object.Need<Image>();
        _default = _image.Sprite;
    }

    /// <summary>Loading ends when it is switched off, so it begins again.</summary>
    protected override void OnEnabled() => Load();

    private void Load()
    {
        _loading?.Stop();
        _image.Sprite = _default;
        _loading = Run(ImageLoader.UpdateThumbnailImage(_image, _pictureUrl, isThumbnail: true));
    }
}
