using System.Security.Cryptography;

namespace Zorpa.Backend;

/// <summary>Marks by which the game tells what it already has.</summary>
internal static class Marks
{
    public static string Of(ReadOnlySpan<byte> content) => Convert.ToHexStringLower(SHA256.HashData(content)[..8]);
}
