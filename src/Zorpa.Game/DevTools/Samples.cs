using System.Globalization;
using System.Numerics;
using System.Reflection;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>
/// Shows anything of the content by its name, and screens as the game opens them: filled, and with something of the game
/// behind them. A screen is filled by the methods of the class Sample inside its own.
/// </summary>
public static class Samples
{
    private const string Usual = "Default";
    private const BindingFlags Methods = BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly | BindingFlags.IgnoreCase;

    /// <summary>Where screens and messages lie.</summary>
    private static readonly string[] Bundles = ["ui", "dialogue", "platform"];

    /// <summary>Every screen and message, once for each of its samples.</summary>
    public static IEnumerable<string> Names =>
        from bundle in Bundles
        from name in Host.Current.Assets.BuiltInNames<ObjectTemplate>(bundle)
        let screen = Find(name)
        where screen.Exists()
        from sample in SamplesOf(screen)
        select sample == Usual ? screen.Object.Name : $"{screen.Object.Name}:{sample}";

    /// <param name="host">One without a game in it.</param>
    /// <param name="name">
    /// Of a template or scene; for a screen also with one of its samples: "Ingame_P_Continue:Sale". "town:31" is the town of
    /// somebody who has won 31 stages, "walkers:45" the same with forty visitors and the ground on which they walk.
    /// </param>
    public static Showcase Show(Host host, string name)
    {
        if (name.Split(':') is [("town" or "walkers") and var look, .. var stages])
        {
            var wonStages = stages is [var won] ? int.Parse(won, CultureInfo.InvariantCulture) : SampleTown.UsualStages;
            if (look == "walkers") return Showcase.Of(WalkersShow.Open(host, wonStages));
            SampleTown.OpenWithVisitors(host, wonStages);
            return Showcase.Of(Home.Instance.Object);
        }
        if (Read(name) is not ({ } screen, _))
        {
            var showcase = Showcase.Open(host, name);
            Localizator.PreInit();
            LocalizationManager.Init();
            return showcase;
        }
        ShowBehind(host, screen.Object.Name);
        // A pause would keep the board from ever being built.
        if (Game.HasInstance()) host.StepUntil(() => Game.Cycle.IsShotAwaited);
        return Showcase.Of(Open(name));
    }

    /// <summary>Opens a screen over whatever is there.</summary>
    public static SceneObject Open(string name)
    {
        if (Read(name) is not ({ } screen, var sample)) throw new FileNotFoundException($"No screen is called \"{name}\".");
        var (type, screenName) = (screen.GetType(), screen.Object.Name);
        if (type.GetNestedType("Sample")?.GetMethod(sample, Methods, []) is { } method)
            return method.CreateDelegate<Func<Component>>()().Object;
        if (sample != Usual || screen is not BaseUI)
            throw new FileNotFoundException($"{screenName} has no sample \"{sample}\"; {Nearest.Hint(sample, SamplesOf(screen))}");
        SampleGame.Begin();
        return UIManager.ShowUIByName(screenName)!.Object;
    }

    /// <summary>The screen as its template has it, and the name of a sample.</summary>
    private static (Component? Screen, string Sample) Read(string name) =>
        name.Split(':') is [var screen, var sample] ? (Find(screen), sample) : (Find(name), Usual);

    private static Component? Find(string name)
    {
        var template = Bundles.Select(bundle => $"{bundle}/{name}").Prepend(name)
            .Select(Host.Current.Assets.Find<ObjectTemplate>).FirstOrDefault(found => found is not null);
        // Rows, cells and gauges are smaller than a screen, whatever their class is.
        if (template?.Prototype is not { Area: { } area } root || (area.AnchorMin, area.AnchorMax) != (Vector2.Zero, Vector2.One)) return null;
        return (Component?)root.Get<BaseUI>() ?? (Component?)root.Get<BaseDialogue>() ?? root.Get<Sheet>();
    }

    /// <summary>A screen that needs no filling has none of its own, and can be opened all the same.</summary>
    private static IEnumerable<string> SamplesOf(Component screen)
    {
        var own = (screen.GetType().GetNestedType("Sample")?.GetMethods(Methods) ?? [])
            .Where(method => method.GetParameters() is []).Select(method => method.Name);
        return screen is BaseUI ? own.Prepend(Usual).Distinct() : own;
    }

    /// <summary>The first word of a screen's name tells where it belongs.</summary>
    private static void ShowBehind(Host host, string screen)
    {
        switch (screen.Split('_')[0].ToLowerInvariant())
        {
            case "home": SampleTown.Open(host); break;
            case "ingame": Showcase.Open(host, "showroom/board"); break;
            default: Showcase.Open(host, "showroom/hills"); break;
        }
    }
}
