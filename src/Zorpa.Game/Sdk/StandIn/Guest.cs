using System.Security.Cryptography;

namespace Zorpa.Sdk;

/// <summary>The guest of this device, by a secret that nobody else knows. Known once the server has heard of them.</summary>
internal sealed record Guest(string Key, bool IsKnown)
{
    public static Guest New() => new(RandomNumberGenerator.GetHexString(32), IsKnown: false);
}
