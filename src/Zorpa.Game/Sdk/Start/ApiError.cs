namespace Zorpa.Sdk;

/// <summary>What can go wrong on the way to the platform's server, whichever service asks it.</summary>
public enum ApiError
{
    BadRequestError = -3840,
    ServerInternalError = -3841,
    NetworkError = -3842,
    InvalidMessageError = -3843,
    AccessTokenExpiredError = -3856,
    InvalidAccessTokenError = -3857,
    ApiUnknownError = -4080,
}
