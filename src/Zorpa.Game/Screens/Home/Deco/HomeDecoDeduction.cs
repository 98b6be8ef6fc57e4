namespace Zorpa;

/// <summary>What a decoration has cost floats over its place for a moment.</summary>
[Bundleable("Home_DecoDeduction")]
public sealed class HomeDecoDeduction : BaseUI;
