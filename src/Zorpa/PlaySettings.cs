using System.Numerics;

namespace Zorpa;

/// <summary>How the game is to be played. Each option can also stand in the environment: --size 400x710 as ZORPA_SIZE.</summary>
internal sealed record PlaySettings
{
    private static readonly string[] Names = ["look", "replay", "stage", "lang", "size", "drawing", "storage", "server", "offer", "link", "developer", "timing"];

    /// <summary>Name of a template or scene to open alone, instead of the game.</summary>
    public string? Look { get; private init; }

    /// <summary>A file with a written game to watch, instead of the game.</summary>
    public string? Replay { get; private init; }

    /// <summary>The main stage to begin with. Without one, the player's next.</summary>
    public int? Stage { get; private init; }

    /// <summary>Without one, the system's.</summary>
    public string? Language { get; private init; }

    public Vector2? Size { get; private init; }
    public WindowDrawing Drawing { get; private init; }

    /// <summary>A new player's system may have no folder for programs yet. It is made when the first file goes there.</summary>
    public string Storage { get; private init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "zorpa");

    /// <summary>Without one, the game's own on this machine.</summary>
    public Uri? Server { get; private init; }

    /// <summary>The built content that the game's own server offers for download.</summary>
    public string Offer { get; private init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The link that the player followed into the game.</summary>
    public string Link { get; private init; } = "";

    public DeveloperMode Developer { get; private init; }

    /// <summary>Whether the game's own server opens any account and any stage. Who may choose a stage may play any.</summary>
    public bool IsForDevelopers => Stage is not null || Developer != DeveloperMode.Off;

    /// <summary>Whether to print how long the first picture took, and each scene.</summary>
    public bool Timing { get; private init; }

    public static PlaySettings Read(string[] words)
    {
        var surroundings = Names
            .Select(name => new Option(name, Environment.GetEnvironmentVariable($"ZORPA_{name.ToUpperInvariant()}") ?? ""))
            .Where(option => option.Value != "");
        return surroundings.Concat(Option.Read(words)).Aggregate(new PlaySettings(), With);
    }

    private static PlaySettings With(PlaySettings settings, Option option) => option.Name switch
    {
        "look" => settings with { Look = option.Value },
        "replay" => settings with { Replay = option.Value },
        "stage" => settings with { Stage = option.Count },
        "lang" => settings with { Language = option.Language },
        "size" => settings with { Size = option.Size },
        "drawing" => settings with { Drawing = option.OneOf<WindowDrawing>() },
        "storage" => settings with { Storage = option.Value },
        "server" => settings with { Server = option.Address },
        "offer" => settings with { Offer = option.BuiltContent },
        "link" => settings with { Link = option.Value },
        "developer" => settings with { Developer = option.OneOf<DeveloperMode>() },
        "timing" => settings with { Timing = option.IsOn },
        _ => throw option.Unknown,
    };
}
