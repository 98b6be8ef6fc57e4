using System.Reflection;

namespace Zorpa;

/// <summary>
/// Values that a build brings along, listed in Zorpa.Game.csproj and, for what the content build needs too, in
/// Zorpa.Protocol.csproj. Each has its own copy of this class. The environment can replace every value: TableKey as
/// ZORPA_TABLEKEY.
/// </summary>
internal static class BuildSetting
{
    /// <summary>Of the game, as servers and players know it.</summary>
    public static string Version { get; } =
        typeof(BuildSetting).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion;

    public static string Read(string name) =>
        Environment.GetEnvironmentVariable($"ZORPA_{name.ToUpperInvariant()}")
        ?? typeof(BuildSetting).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(item => item.Key == name).Value!;
}
