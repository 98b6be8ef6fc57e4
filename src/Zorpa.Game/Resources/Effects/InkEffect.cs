namespace Zorpa;

/// <summary>The ink that splashes when an ink bubble bursts.</summary>
public sealed class InkEffect : EffectIdentifier;
