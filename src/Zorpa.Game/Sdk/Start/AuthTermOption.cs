namespace Zorpa.Sdk;

/// <summary>Whose terms a player has to accept before signing in.</summary>
[Flags]
public enum AuthTermOption
{
    AuthTermOptionsNone = 0,
    UseKoreanAuthTerm = 1,
    UseNorthAmericanAuthTerm = 2,
    UseEuropeanAuthTerm = 4,
}
