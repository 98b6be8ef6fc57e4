namespace VessaCorp.Skarn.Promotion;

/// <summary>Somebody who waits for the promotion. What they hear depends on what they asked for.</summary>
public interface PromotionCallback;
