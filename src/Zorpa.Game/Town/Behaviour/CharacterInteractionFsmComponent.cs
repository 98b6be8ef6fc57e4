namespace Zorpa;

/// <summary>Two visitors act something out.</summary>
public sealed class CharacterInteractionFsmComponent
{
    /// <summary>The player has seen enough: what plays goes to its end.</summary>
    public static bool CharacterInteractionSkip
    {
        get => TownGates.Current.IsInteractionSkipped;
        set => TownGates.Current.IsInteractionSkipped = value;
    }
}
