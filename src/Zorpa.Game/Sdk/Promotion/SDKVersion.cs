/*
 * Holds the version text that PromotionManager.getVersion returns.
 */
namespace VessaCorp.Skarn.Promotion;

public static class SDKVersion
{
    public const string Build = "1.4.16";
}
