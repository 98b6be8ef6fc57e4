namespace Zorpa.Engine;

/// <summary>What a template lets others set.</summary>
/// <param name="Piece">Index of the part or object.</param>
/// <param name="Member">Of a part, an authored member; of an object, an attribute such as active.</param>
internal readonly record struct Offer(int Piece, string Member);
