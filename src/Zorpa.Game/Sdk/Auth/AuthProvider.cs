namespace Zorpa.Sdk;

/// <summary>Whom the player signs in with.</summary>
public enum AuthProvider
{
    AuthProviderNone = 0,
    AuthProviderFirst = AuthProviderNone,
    AuthProviderGuest = 1,
    AuthProviderFACEBOOK = 2,
    AuthProviderVESSA = 3,
    AuthProviderOrbel = 4,
    AuthProviderGoogle = 5,
    AuthProviderLAST = AuthProviderGoogle,
}
