namespace Zorpa.Sdk;

/// <summary>Why an account wasn't taken over.</summary>
public enum IdentityProviderError
{
    IdentityProviderAlreadyAuthorizingError = -62016,
    IdentityProviderInvalidProviderError = -62017,
    IdentityProviderInvalidAccessTokenError = -62018,
    IdentityProviderUserCanceledMigrationError = -62019,
}
