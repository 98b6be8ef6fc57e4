namespace Zorpa;

/// <summary>Pictures that belong together and are chosen by name while the game runs.</summary>
public sealed class SpriteAtlas
{
    [Authored] public Sprite[] Sprites { get; set; } = [];

    /// <summary>By the picture's own name, without its bundle; null when it is not here.</summary>
    public Sprite? GetSprite(string name) =>
        Sprites.FirstOrDefault(sprite => sprite.Name.EndsWith($"/{name}", StringComparison.OrdinalIgnoreCase));
}
