/*
 * Names the stage that callers pass to Promotion.initialize; the default value is ALPHA.
 */
namespace VessaCorp.Skarn.Promotion;

public enum Phase { ALPHA, BETA, STAGING, SANDBOX, RELEASE }
