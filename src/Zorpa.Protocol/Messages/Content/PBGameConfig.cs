using System.Globalization;
using Zorpa;

namespace PB.Content;

public sealed partial class PBGameConfig : Message, IContentSection
{
    private const string ChurrosRegenKey = "CHURROS_REGEN_MINUTE";
    private const string FacebookKey = "FACEBOOK_ON_OFF";

    /// <summary>"0" for a key that isn't there, and empty while nothing is configured at all.</summary>
    public string Value(string key) => Entry.Count == 0 ? "" : Find(key) ?? "0";

    /// <summary>The time in which one churros grows back; none when this configuration leaves it as it is.</summary>
    public TimeSpan? ChurrosRegen() =>
        int.TryParse(Find(ChurrosRegenKey), CultureInfo.InvariantCulture, out var minutes) && minutes > 0
            ? TimeSpan.FromMinutes(minutes)
            : null;

    /// <summary>The switch counts only beside the churros' time; none leaves it as it is.</summary>
    public bool? IsFacebookOn() => Find(ChurrosRegenKey) is null ? null : Value(FacebookKey) == "1";

    private string? Find(string key) => Entry.FirstOrDefault(entry => entry.Key == key)?.Value;
}
