using System.Reflection;

namespace Zorpa;

/// <summary>What every way of starting the game has in common.</summary>
internal static class Beginning
{
    public const string Scene = "scenes/OstrelScene";

    public static HostSettings Settings => new() { Assemblies = [Assembly.Load("Zorpa.Game")] };
}
