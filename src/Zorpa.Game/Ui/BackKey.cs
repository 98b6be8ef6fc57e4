namespace Zorpa;

/// <summary>What the back key does with a screen that lies on top: it closes it, at home alone or anywhere, or it doesn't.</summary>
public enum BackKey
{
    ClosesAtHome,
    ClosesAnywhere,
    DoesNothing,

    /// <summary>The key is about what lies below.</summary>
    PassesBy,
}
