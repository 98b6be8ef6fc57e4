namespace Zorpa;

/// <summary>What the store sells for real money.</summary>
[Later("the shop")]
public static class BillingUtil
{
    /// <summary>Asks for names and prices before anybody wants to see them.</summary>
    public static void PreGetInfo() { }
}
