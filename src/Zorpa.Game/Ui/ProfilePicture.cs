namespace Zorpa;

/// <summary>The picture of a player, on the object that shows it. Who has none gets the one that the template has.</summary>
public sealed class ProfilePicture : Component
{
    private Image _image = null!;
    private Sprite? _default;

    /// <param name="pictureUrl">An address, or the name of one of the game's own pictures. Empty for none.</param>
    public void Show(string pictureUrl) => _image.Sprite = Host.Assets.Find<Sprite>(pictureUrl) ?? _default;

    protected override void OnCreated()
    {
        _image = Object.Need<Image>();
        _default = _image.Sprite;
    }
}
