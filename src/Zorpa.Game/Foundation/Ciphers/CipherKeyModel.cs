using System.Globalization;

namespace Zorpa;

/// <summary>A key of <see cref="Cipher"/> with what it was made for.</summary>
/// <param name="Timestamp">Milliseconds since the beginning of 1970.</param>
public sealed record CipherKeyModel(long Timestamp, byte[] Key, string IV)
{
    /// <summary>For whatever the caller wants to keep with it.</summary>
    public string Temp { get; set; } = "";

    public override string ToString() => string.Create(
        CultureInfo.InvariantCulture, $"[CipherKeyModel: timestamp={Timestamp}, temp={Temp}, key={Convert.ToHexStringLower(Key)}, IV={IV}]");
}
