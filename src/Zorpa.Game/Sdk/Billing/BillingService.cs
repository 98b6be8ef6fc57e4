namespace Zorpa.Sdk;

public delegate void BillingProductInfoCallbackDelegate(bool isSuccess, BillingProductInfoList? result, Error? error);

public delegate void BillingPurchaseCallbackDelegate(bool isSuccess, string? result, string? returnParam, Error? error);

/// <summary>The store: what its products cost, and buying them. Its errors are <see cref="BillingError"/>s.</summary>
public sealed class BillingService : Service, IServiceOfType
{
    internal BillingService() { }

    public static ServiceType serviceType => ServiceType.ServiceBilling;

    private Store Native => Borrow<Store>();

    public override ServiceType type() => serviceType;

    /// <summary>Finishes what an earlier run left, and tells of the products and return parameters of all that was.</summary>
    public void initialize(BillingPurchaseCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.TellUnfinished, delivery, (receipt, error) => Tell(callback, receipt, error));

    /// <summary>Of at most ten products. Those that the store doesn't have are left out.</summary>
    public void getProductInfo(StringList productIdList, BillingProductInfoCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Native.Describe(productIdList), delivery, (list, error) => callback?.Invoke(error is null, list, error));

    /// <summary>Succeeds when the game's server has taken the order. Only then are the goods the player's.</summary>
    /// <param name="cpId">Whose game it is. This store has one alone.</param>
    /// <param name="serviceUrl">Where the server takes orders that are paid for; it told with the reservation.</param>
    /// <param name="returnParam">Comes back with the answer.</param>
    /// <param name="shopOrderId">The reservation.</param>
    /// <param name="comment">For books, which this store doesn't keep.</param>
    public void doPurchase(string productId, string cpId, string serviceUrl, BillingPurchaseCallbackDelegate? callback,
        string? returnParam, string? shopOrderId, string? comment, Delivery delivery)
    {
        var order = new PaidOrder(productId, serviceUrl, shopOrderId ?? "", returnParam);
        Call(() => Native.Buy(order), delivery, (receipt, error) => Tell(callback, receipt, error));
    }

    public void doPurchase(string productId, string cpId, string serviceUrl, BillingPurchaseCallbackDelegate? callback,
        string? returnParam, string? shopOrderId, Delivery delivery) =>
        doPurchase(productId, cpId, serviceUrl, callback, returnParam, shopOrderId, null, delivery);

    public void doPurchase(string productId, string cpId, string serviceUrl, BillingPurchaseCallbackDelegate? callback,
        string? returnParam, Delivery delivery) =>
        doPurchase(productId, cpId, serviceUrl, callback, returnParam, null, delivery);

    public void doPurchase(string productId, string cpId, string serviceUrl, BillingPurchaseCallbackDelegate? callback,
        Delivery delivery) =>
        doPurchase(productId, cpId, serviceUrl, callback, null, delivery);

    /// <summary>Which world of a game with several the player buys for. This game has one.</summary>
    public string getGameZoneId() => Native.GameZoneId;

    /// <summary>False for an id that is none.</summary>
    public bool setGameZoneId(string zoneId)
    {
        if (string.IsNullOrWhiteSpace(zoneId)) return false;
        Native.GameZoneId = zoneId;
        return true;
    }

    /// <summary>How much the store writes into the log.</summary>
    public void setDebugLevel(DebugLevel level) => Native.DebugLevel = level;

    private static void Tell(BillingPurchaseCallbackDelegate? callback, Receipt? receipt, Error? error) =>
        callback?.Invoke(error is null, receipt?.Products, receipt?.ReturnParams, error);
}
