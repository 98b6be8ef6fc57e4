using System.Collections.Concurrent;
using PB.Common;
using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>
/// Sells what the game's server has in its shop. Paid for is what the player has confirmed; from then on the order is kept
/// until the server has taken or refused it, in a later run if need be.
/// </summary>
internal sealed class Store
{
    private const int MostAtOnce = 10;

    private readonly Host _host = Host.Current;
    private readonly PlatformServer _server = Host.Current.Service<PlatformServer>();
    private readonly string _country = Host.Current.Service<Device>().Details.getCountryCode();
    private readonly PaidOrders _paid = new();

    /// <summary>Finished since the start, and told to nobody yet.</summary>
    private readonly ConcurrentQueue<PaidOrder> _untold = [];

    private bool _isBuying;

    public string GameZoneId { get; set; } = "";
    public DebugLevel DebugLevel { get; set; } = DebugLevel.DebugLevelWarn;

    /// <param name="productIds">Read inside the call: its owner may use the list again.</param>
    public async Task<BillingProductInfoList> Describe(IReadOnlyCollection<string> productIds)
    {
        if (productIds.Count is 0 or > MostAtOnce)
            throw Error(BillingError.BillingInvalidParameterError, $"Ask for one to {MostAtOnce} products, not {productIds.Count}.");
        var list = new BillingProductInfoList();
        foreach (var product in await Find(productIds).ConfigureAwait(false)) list.productList().Add(ToInfo(product));
        return list;
    }

    public async Task<Receipt> Buy(PaidOrder order)
    {
        if (Interlocked.Exchange(ref _isBuying, true))
            throw Error(BillingError.BillingAlreadyInProgressError, "Something else is being bought.");
        try
        {
            // Nobody pays again for what the server still has to hand over.
            if (_paid.TakeUp(order) is { } earlier) order = earlier;
            else
            {
                await Ask(order).ConfigureAwait(false);
                _paid.Add(order);
            }
            await Deliver(order).ConfigureAwait(false);
            return Receipt.Of(order);
        }
        finally
        {
            _isBuying = false;
        }
    }

    /// <summary>Finishes what an earlier run left. What still can't be finished keeps nobody from playing.</summary>
    public async Task CatchUp()
    {
        try
        {
            await FinishAll().ConfigureAwait(false);
        }
        catch (Exception error)
        {
            if (DebugLevel <= DebugLevel.DebugLevelWarn)
                _host.Post(() => _host.Log.Warning(null, $"The store couldn't finish an earlier purchase: {error.Message}"));
        }
    }

    public async Task<Receipt> TellUnfinished()
    {
        await FinishAll().ConfigureAwait(false);
        var finished = new List<PaidOrder>();
        while (_untold.TryDequeue(out var order)) finished.Add(order);
        return Receipt.Of(finished);
    }

    /// <summary>One after the other: the server may have something to say to the player. Only a lost connection stops all.</summary>
    private async Task FinishAll()
    {
        PlatformException? failure = null;
        foreach (var order in _paid.Read())
        {
            try
            {
                await Deliver(order).ConfigureAwait(false);
                _untold.Enqueue(order);
            }
            catch (PlatformException error) when (error.Code != (int)BillingError.BillingVerificationNetworkError)
            {
                failure = error;
            }
        }
        if (failure is not null) throw failure;
    }

    /// <summary>Goes on when the player pays.</summary>
    private async Task Ask(PaidOrder order)
    {
        if (order.ShopOrderId == "" || !CanBeTold(order.ServiceUrl))
            throw Error(BillingError.BillingReservationFailError, "That is no reservation; the game's server makes them.");
        var product = (await Find([order.ProductId]).ConfigureAwait(false)).FirstOrDefault()
            ?? throw Error(BillingError.BillingInvalidParameterError, $"The store has no {order.ProductId}.");
        if (await Sheet.Ask(product.Name, $"{product.Words}\n#platform_price_desc", product.DisplayPrice).ConfigureAwait(false) is null)
            throw Error(BillingError.BillingAppStoreCancelError, "The player doesn't want it.");
    }

    /// <summary>Has the game's server hand over what was paid for. However often it is told, it does so once.</summary>
    private async Task Deliver(PaidOrder order)
    {
        try
        {
            var message = new PBPaidOrder { ShopOrderId = order.ShopOrderId, ProductId = order.ProductId };
            await _server.Ask<PBSuccessResponse>(order.ServiceUrl, message).ConfigureAwait(false);
        }
        catch (PlatformException error) when (error.Code != (int)BillingError.BillingVerificationRefusalError)
        {
            throw Error((ApiError)error.Code switch
            {
                ApiError.NetworkError => BillingError.BillingVerificationNetworkError,
                ApiError.InvalidMessageError => BillingError.BillingVerificationUnexpectedResponseError,
                _ => BillingError.BillingVerificationServerError,
            }, error.Message);
        }
        catch (PlatformException)
        {
            _paid.Remove(order);
            throw;
        }
        _paid.Remove(order);
    }

    private async Task<IEnumerable<PBStoreProduct>> Find(IEnumerable<string> productIds)
    {
        var request = new PBStoreRequest { ProductIds = { productIds }, Country = _country };
        try
        {
            return (await _server.Ask<PBStoreResponse>("platform/products", request).ConfigureAwait(false)).Products;
        }
        catch (PlatformException error)
        {
            throw Error(BillingError.BillingMarketConnectionError, error.Message);
        }
    }

    /// <summary>A path on the game's server, or an address of its own.</summary>
    private static bool CanBeTold(string url) =>
        Uri.TryCreate(url, UriKind.RelativeOrAbsolute, out var address)
        && (!address.IsAbsoluteUri || address.Scheme is "http" or "https");

    private BillingProductInfo ToInfo(PBStoreProduct product)
    {
        var info = new BillingProductInfo();
        info.setProductId(product.ProductId);
        info.setCurrency(product.Currency);
        info.setPrice(product.Price);
        info.setDisplayPrice(product.DisplayPrice);
        info.setStoreLocation(_country);
        return info;
    }

    private static PlatformException Error(BillingError code, string reason) => new((int)code, reason);
}
