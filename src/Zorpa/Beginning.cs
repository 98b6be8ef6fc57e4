using System.Reflection;

namespace Zorpa;

/// <summary>What every way of starting the game has in common.</summary>
internal static class Beginning
{
    public const string Scene = "scenes/OstrelScene";

    /// <summary>For developers who want to be somebody else.</summary>
    public const string LoginScene = $"scenes/{Zorpa.Scene.INIT_SCENE}";

    public static HostSettings Settings => new() { Assemblies = [Assembly.Load("Zorpa.Game")] };
}
