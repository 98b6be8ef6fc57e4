namespace Zorpa;

/// <summary>A new part of the story begins.</summary>
[Bundleable("Home_P_Episode")]
public sealed class HomeNewEpisode : BaseUI;
