namespace Zorpa;

/// <summary>How bright things in the town stand there.</summary>
internal static class Daylight
{
    public const float Full = 1;
    public const float DarkGround = 0.5f;
    public const float DarkThing = 0.34f;

    private const float DuskTime = 0.2f;

    /// <summary>Night falls softly, unless nobody sees it.</summary>
    public static void Shine(SceneObject thing, float light)
    {
        var (group, tint) = (thing.Need<Group>(), new Colour(light, light, light));
        if (thing.IsActiveInTree) Tween.Tint(group, tint, DuskTime);
        else group.Tint = tint;
    }
}
