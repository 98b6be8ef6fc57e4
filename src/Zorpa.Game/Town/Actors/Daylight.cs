namespace Zorpa;

/// <summary>How bright things in the town stand there.</summary>
internal static class Daylight
{
    public const float Full = 1;
    public const float DarkGround = 0.5f;
    public const float DarkThing = 0.34f;

    public static Colour Of(float light) => new(light, light, light);
}
