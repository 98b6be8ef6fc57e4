namespace Zorpa.Backend;

public sealed record ServerSettings
{
    /// <summary>The file that keeps all progress. Without one it ends with the server.</summary>
    public string? File { get; init; }

    /// <summary>
    /// The file with what all players are to hear. It is read anew for each of them, and there need not be one:
    /// <code>
    /// {
    ///   // The newest version of the game, and where it is to be had.
    ///   "version": "1.1.0",
    ///   "marketAppLink": "https://store.example/zorpa",
    ///   "notices": [
    ///     // FORCE_UPDATE and MAINTENANCE keep players out, UPDATE asks them once; SYSTEM and PAGE are there to be read.
    ///     // SUSPENDED and DELETED ones stay in the file without effect.
    ///     { "noticeId": 1, "type": "MAINTENANCE", "status": "OPENED", "title": "Spring cleaning", "content": "Back at noon!" },
    ///   ],
    ///   // What opens when the player comes to town: a page of the game's own, or an address.
    ///   "promotions": [{ "channel": "Start", "page": "https://zorpa.example/spring", "title": "Spring!" }],
    ///   // Who may play all the same, by the UID that the title and the settings show.
    ///   "whiteList": ["5C1E09A7D2B4"],
    /// }
    /// </code>
    /// </summary>
    public string? Notices { get; init; }

    /// <summary>The built content. It can be newer than what the game came with, which downloads the difference then.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Reads a text of the built content by its name, "stages/main/3". Null when there is none.</summary>
    public Func<string, string?> Content { get => field ?? new BundledTexts(ContentFolder).Read; init; }

    /// <summary>The same as the game's, so that both agree on when energy is back.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Lets whoever asks open any account by its number, and play any stage.</summary>
    public bool IsForDevelopers { get; init; }

    /// <summary>New players have seen the first stages and lessons already.</summary>
    public bool BeginsInTown { get; init; }

    /// <summary>Takes a line for each request that was refused or went wrong, from any thread.</summary>
    public Action<string> Log { get; init; } = _ => { };
}
