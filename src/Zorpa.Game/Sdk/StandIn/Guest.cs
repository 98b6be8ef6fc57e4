using System.Security.Cryptography;

namespace Zorpa.Sdk;

/// <summary>The guest of this device, by a secret that nobody else knows. Known once the server has heard of them.</summary>
internal sealed record Guest(string Key, bool IsKnown)
{
    /// <summary>Secrets of guests from before. Another server, or an old file of all progress, may know them still.</summary>
    public string[] Others { get; set; } = [];

    public static Guest New(params IEnumerable<string> others) =>
        new(RandomNumberGenerator.GetHexString(32), IsKnown: false) { Others = [.. others] };
}
