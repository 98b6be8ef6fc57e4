using Zorpa.Sdk;

namespace Zorpa;

// Buying, and what becomes of orders whose way to the game's server was cut.
public static partial class BillingUtil
{
    /// <summary>Has the store tell the game's server of everything that is paid for.</summary>
    /// <param name="callback">Hears which orders were finished so, or null when the server couldn't be told of all.</param>
    public static void BillingInitialize(Action<string[]?> callback)
    {
        if (Store is { } store)
            store.initialize((isSuccess, _, orders, _) => callback(isSuccess ? orders?.Split(',') ?? [] : null), true);
        else
            callback(null);
    }

    /// <summary>Lets the player pay. The order's name comes back as the return parameter.</summary>
    public static void DoPurchase(string productId, string orderId, string serviceUrl, BillingPurchaseCallbackDelegate callback)
    {
        if (Store is not { } store)
        {
            Debug.LogError("Ostrel Not Inited");
            callback(false, "", "", null);
            return;
        }
        AppDirector.IsBillingBusy = true;
        store.doPurchase(productId, AppDirector.CPID, serviceUrl, OnAnswered, orderId, orderId, "", true);

        void OnAnswered(bool isSuccess, string? result, string? returnParam, Error? error)
        {
            AppDirector.IsBillingBusy = false;
            if (!isSuccess) Debug.LogError(StringHelper.Format(
                "BillingService - DoPurchase callback: isSuccess: {0} result: {1} ErrorCode : {2}, ErrorMsg : {3}, productId : {4}, cpId : {5}, serviceUrl: {6}, shopOrderId: {7} ",
                isSuccess, result, error?.getCode(), error?.getMessage(), productId, AppDirector.CPID, serviceUrl, orderId));
            callback(isSuccess, result, returnParam, error);
            if (isSuccess && !Known.IsEmpty) TellRevenue(Known.Find(productId));
        }
    }

    /// <summary>The player has paid, but the game's server hasn't heard of it yet.</summary>
    public static bool IsPaidFor(Error? error) => (BillingError?)error?.getCode() is
        BillingError.BillingVerificationNetworkError
        or BillingError.BillingVerificationServerError
        or BillingError.BillingVerificationUnexpectedResponseError;

    private static void TellRevenue(OstrelBillingProductInfo? product)
    {
        TuneService.Instance.PurchaseEventMesure(product);
        AdjustService.SendPurchaceEvent(product);
    }
}
