/*
 * Draws the store's rows, sends purchases and logs the answers. DrawBilling works on the store it
 * is handed; its purchase row sends nothing but switches _dialogWindowId to the form that
 * DrawDoPurchase draws. That form passes its fields to DoPurchase once IsFilledIn returns true.
 * The fields keep what was typed from one draw to the next, and the results come back through
 * LogPurchase and OnProductInfo.
 */
using Zorpa.Sdk;

namespace Zorpa;

// The store.
public sealed partial class OstrelSDKSample
{
    private string _gameZoneId = "";
    private string _productIds = "a_sdktest_r_0001";
    private string _billingProductId = "a_sdktest_r_0001";
    private string _billingCpId = "SDKTEST_GG";
    private string _billingServiceUrl = "";
    private string _billingReturnParam = SampleName;
    private string _billingShopOrderId = "10000001";
    private string _billingComment = $"{SampleName} - doPurchase";

    private void DrawBilling(BillingService store)
    {
        if (Row("Initialize"))
        {
            LogDebug("BillingService - Initialize");
            store.initialize((isSuccess, result, returnParam, error) =>
                LogPurchase("Pened Transactions", isSuccess, result, returnParam, error), true);
        }
        if (Row("Get Game Zone ID"))
        {
            // Replaces whatever was typed. It has to come before the Edit below, which then starts
            // from the fetched ID in the same draw.
            _gameZoneId = store.getGameZoneId();
            LogDebug($"BillingService - getGameZoneId: {_gameZoneId}");
        }
        _gameZoneId = Edit("Game Zone ID: ", _gameZoneId);
        if (Row("Set Game Zone ID"))
        {
            LogDebug($"BillingService - setGameZoneId: {_gameZoneId}");
            // False means the store refused the ID; that is only logged, and the refused text
            // stays in the field for correction.
            if (!store.setGameZoneId(_gameZoneId))
                LogDebug($"BillingService - failed to setGameZoneId: invalid zone ID: {_gameZoneId}");
        }
        _productIds = Edit("Product Identifiers:", _productIds);
        // Commas part the identifiers and spaces around them are trimmed: "a, b" asks for "a" and
        // "b". Empty entries are kept, unlike in HostsIn.
        if (Row("Get Product Info")) store.getProductInfo([.. _productIds.Split(',', StringSplitOptions.TrimEntries)], OnProductInfo, true);
        if (Row("InApp Purchase")) _dialogWindowId = DialogWindowId.DoPurchaseWindowId;
    }

    private void DrawDoPurchase()
    {
        _billingProductId = Edit("Product ID: ", _billingProductId);
        _billingCpId = Edit("CP ID: ", _billingCpId);
        _billingServiceUrl = Edit("Service URL: ", _billingServiceUrl);
        _billingReturnParam = Edit("Return Param: ", _billingReturnParam);
        _billingShopOrderId = Edit("Shop Order ID: ", _billingShopOrderId);
        _billingComment = Edit("Comment: ", _billingComment);
        // The service is looked up only after IsFilledIn returns true; without one, nothing is
        // sent or logged.
        if (IsFilledIn() && Service<BillingService>() is { } store) DoPurchase(store);
    }

    private void DoPurchase(BillingService store)
    {
        // With two dollar signs, single braces are plain text and doubled ones hold values.
        // Logging before the call leaves a record of the request even if no callback comes.
        LogDebug($$"""
            BillingService - DoPurchase {
            	 productId:      {{_billingProductId}},
            	 cpId:           {{_billingCpId}},
            	 serviceUrl:     {{_billingServiceUrl}},
            	 returnParam:    {{_billingReturnParam}},
            	 shopOrderId:    {{_billingShopOrderId}},
            	 comment:        {{_billingComment}}
            }
            """);
        store.doPurchase(_billingProductId, _billingCpId, _billingServiceUrl, (isSuccess, result, returnParam, error) =>
            LogPurchase("DoPurchase", isSuccess, result, returnParam, error), _billingReturnParam, _billingShopOrderId, _billingComment, true);
    }

    /// <summary>
    /// The result is logged on success and failure alike, the return parameter only on success, the
    /// error only on failure. Null return parameters and errors are written out as "null".
    /// </summary>
    private void LogPurchase(string call, bool isSuccess, string? result, string? returnParam, Error? error)
    {
        LogDebug($"BillingService - {call} callback: isSuccess: {isSuccess}");
        if (result is not null) LogDebug($"\tresult: {result}");
        if (isSuccess) LogDebug($"\treturnParam: {returnParam ?? "null"}");
        else LogDebug(error is null ? "\tError: null" : $"\t{TextOf(error)}");
    }

    private void OnProductInfo(bool isSuccess, BillingProductInfoList? list, Error? error)
    {
        LogEnd("BillingService getProductInfo", isSuccess, error);
        if (!isSuccess || list is null) return;
        foreach (var product in list.getProductList())
            LogDebug($"{{\r\nProductId: {product.getProductId()},\r\nCurrency: {product.getCurrency()},\r\nPrice: {product.getPrice()},\r\n"
                + $"DisplayPrice: {product.getDisplayPrice()},\r\nStoreLocation: {product.getStoreLocation()}\r\n}}");
    }
}
