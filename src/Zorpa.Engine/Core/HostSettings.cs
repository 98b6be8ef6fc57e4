using System.Numerics;
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>What a host has to be told. The defaults run a game without a window.</summary>
public sealed record HostSettings
{
    /// <summary>Screen size in pixels.</summary>
    public Vector2 ScreenSize { get; init; } = Canvas.Reference;

    /// <summary>What the window draws with. Without a window nobody waits for pictures, so they may be as good as they get.</summary>
    public Graphics Graphics { get; init; } = Graphics.Card;

    /// <summary>Where built-in assets lie.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>
    /// Where preferences and saved files go. Each host without a window gets a folder of its own, which shares no other with
    /// those of the machine's other users.
    /// </summary>
    public string StorageFolder { get; init; } = Path.Combine(Path.GetTempPath(), $"zorpa-{Guid.NewGuid():N}");

    /// <summary>Where the player keeps pictures. Unless somebody says where, they stay with the saved files.</summary>
    public string PicturesFolder { get => field ?? Path.Combine(StorageFolder, "pictures"); init; }

    /// <summary>Where the components and behaviour data named in content are defined, besides the engine.</summary>
    public IReadOnlyList<Assembly> Assemblies { get; init; } = [];

    /// <summary>Where the game's server answers; a server of this program is still starting while the first pictures are shown.</summary>
    public Task<Uri>? Server { get; init; }

    /// <summary>
    /// What may open outside the game besides web pages, in small letters: "market" for links like market://details?id=zorpa.
    /// </summary>
    public IReadOnlyList<string> LinkSchemes { get; init; } = [];

    /// <summary>The link that the player followed into the game; empty without one.</summary>
    public string Link { get; init; } = "";

    /// <summary>How long a step without a window waits for requests and tasks under way.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(10);

    public string Language { get; init; } = "en";
    public int Seed { get; init; } = 1;
    public TimeProvider Time { get; init; } = new SteppedTime();
}
