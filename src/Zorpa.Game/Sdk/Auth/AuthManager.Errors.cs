/*
 * Gives the sign-in failures of AuthManager codes from -61952 down to -61958, far from those of
 * AuthError, so no number belongs to both.
 */
namespace Zorpa.Sdk;

public sealed partial class AuthManager
{
    public enum AuthManagerError
    {
        AuthManagerCredentialProviderNotInitializedError = -61952,
        AuthManagerIsAuthorizingError = -61953,
        AuthManagerTermsRejectedError = -61954,
        AuthManagerResetGuestUserLimitedError = -61955,
        AuthManagerResetGuestUserFailedError = -61956,
        AuthManagerOstrelSDKNotInitializedError = -61957,
        AuthManagerNotAuthorizedError = -61958,
    }
}
