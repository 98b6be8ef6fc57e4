using System.Reflection;

namespace Zorpa;

/// <summary>What every way of starting the game has in common.</summary>
internal static class Beginning
{
    public const string Scene = "scenes/OstrelScene";

    public static HostSettings Settings => new() { Assemblies = [Assembly.Load("Zorpa.Game")] };

    /// <summary>The town's tune and a voice for the buttons.</summary>
    public static void Sound(Host host)
    {
        host.Sounds.Banks.Load("music");
        host.Sounds.Banks.Load("effects");
        host.Buttons.Sound = "button";
        host.Sounds.Post("town");
    }
}
