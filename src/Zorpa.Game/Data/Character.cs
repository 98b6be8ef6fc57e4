namespace Zorpa;

/// <summary>A character that the player has.</summary>
[Later("characters of the player")]
public sealed class Character
{
    public int Level => 0;
}
