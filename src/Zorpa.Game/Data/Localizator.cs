namespace Zorpa;

/// <summary>Turns keys into the player's language.</summary>
[Later("texts")]
public static class Localizator
{
    public static string ToLocalString(string key) => key;
}
