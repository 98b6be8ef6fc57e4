using PB.Platform;

namespace Zorpa.Backend;

public sealed record ServerSettings
{
    /// <summary>The file that keeps all progress. Without one it ends with the server.</summary>
    public string? File { get; init; }

    /// <summary>Reads a text of the built content by its name, "stages/main/3". Null when there is none.</summary>
    public Func<string, string?> Content { get; init; } =
        new BundledTexts(Path.Combine(AppContext.BaseDirectory, "content")).Read;

    /// <summary>The same as the game's, so that both agree on when energy is back.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>What opens on the game's channels. On "Start", which it opens when the player comes to town, nothing lies yet.</summary>
    public IReadOnlyList<PBPromotion> Promotions { get; init; } =
        [new() { Channel = "GameGuide", Page = "GameGuide" }, new() { Channel = "Terms", Page = "Terms" }];

    /// <summary>Lets whoever asks open any account by its number, and play any stage.</summary>
    public bool IsForDevelopers { get; init; }

    /// <summary>Takes a line for each request that was refused or went wrong, from any thread.</summary>
    public Action<string> Log { get; init; } = _ => { };
}
