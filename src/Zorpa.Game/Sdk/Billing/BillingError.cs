namespace Zorpa.Sdk;

/// <summary>What can keep a product from being described or bought, by how far it got.</summary>
public enum BillingError
{
    BillingInitializedError = -62208,
    BillingAuthorizedError = -62209,

    // Before anybody is asked for money.
    BillingInvalidParameterError = -62224,
    BillingAlreadyInProgressError = -62225,
    BillingCanNotUseMarketError = -62226,
    BillingMarketConnectionError = -62227,
    BillingUnknownError = -62228,

    // While the game's server notes the order.
    BillingReservationFailError = -62240,
    BillingReservationRefusalError = -62241,
    BillingReservationNetworkError = -62242,
    BillingReservationServerError = -62243,
    BillingReservationAuthorizationError = -62244,
    BillingReservationUnexpectedResponseError = -62245,

    // While the player pays.
    BillingAppStoreFailError = -62272,
    BillingAppStoreCancelError = -62273,
    BillingAppStoreUnexpectedResponseError = -62274,
    BillingDeferredState = -62275,

    // While the game's server takes the order.
    BillingVerificationFailError = -62304,
    BillingVerificationRefusalError = -62305,
    BillingVerificationNetworkError = -62306,
    BillingVerificationServerError = -62307,
    BillingVerificationAuthorizationError = -62308,
    BillingVerificationUnexpectedResponseError = -62309,
}
