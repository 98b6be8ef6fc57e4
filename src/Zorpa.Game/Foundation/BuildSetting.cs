using System.Reflection;

namespace Zorpa;

/// <summary>
/// Values that a build brings along, listed in Zorpa.Game.csproj. The environment can replace each of them:
/// TableKey as ZORPA_TABLEKEY.
/// </summary>
internal static class BuildSetting
{
    public static string Read(string name) =>
        Environment.GetEnvironmentVariable($"ZORPA_{name.ToUpperInvariant()}")
        ?? typeof(BuildSetting).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(item => item.Key == name).Value!;
}
