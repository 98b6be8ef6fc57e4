/*
 * Holds a colour as four bytes, each 0 to 255, and writes it as JSON.
 */
using System.Text.Json.Nodes;

namespace Zorpa.Sdk;

/// <summary>A colour of the platform's.</summary>
public sealed class RGBA_8888 : Record<RGBA_8888>
{
    /// <summary>
    /// All four parts stay 0, alpha included.
    /// </summary>
    public RGBA_8888() { }

    public RGBA_8888(byte r, byte g, byte b, byte a) => (R, G, B, A) = (r, g, b, a);

    public byte R { get; set; }
    public byte G { get; set; }
    public byte B { get; set; }
    public byte A { get; set; }

    /// <summary>
    /// Opaque black gives {"R":0,"G":0,"B":0,"A":255}. The keys are the property names, so renaming
    /// one changes the JSON.
    /// </summary>
    public string toJson() => new JsonObject { [nameof(R)] = R, [nameof(G)] = G, [nameof(B)] = B, [nameof(A)] = A }.ToJsonString();
}
