namespace Zorpa;

/// <summary>How a new visitor is fetched, by its grade: the better it is, the sooner or the more suddenly all turns golden.</summary>
public enum GachaActionType
{
    /// <summary>Golden from the beginning.</summary>
    PremiumBeginning,

    /// <summary>The journey begins like any other, and then turns golden.</summary>
    PremiumChange,

    /// <summary>All is as usual, until a golden egg comes out of the shell.</summary>
    PremiumEgg,

    /// <summary>An ordinary journey to a golden light.</summary>
    NormalGold,

    NormalSilver,
}
