namespace Zorpa;

/// <summary>Explains where stars come from.</summary>
[Bundleable("Home_P_StarShortage")]
public sealed class HomeDecoEditHelp : BaseUI;
