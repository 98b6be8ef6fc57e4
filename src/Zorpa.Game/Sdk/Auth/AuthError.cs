/*
 * Names the server's refusals by negative codes from -512 to -546. The codes have gaps, so each is
 * written out: a member without a value after -515 would become -514, which is taken.
 */
namespace Zorpa.Sdk;

/// <summary>Why the server lets nobody in.</summary>
public enum AuthError
{
    AuthInvalidRequestParameterError = -512,
    AuthProviderNotSupportedError = -514,
    AuthServerInternalError = -515,
    AuthenticationProviderAccessTokenExpiredError = -528,
    AuthenticationProviderInvalidAccessTokenError = -529,
    AuthenticationAccessTokenExpiredError = -531,
    AuthenticationProviderChangeFailedError = -532,
    AuthenticationProviderTokenNotRefreshable = -533,
    AuthenticationResetLimitNotReachedError = -534,
    /// <summary>The player has signed in elsewhere since.</summary>
    AuthorizationAccessTokenPurgedError = -544,
    AuthorizationInvalidAccessTokenError = -545,
    AuthorizationAccessTokenExpiredError = -546,
}
