using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Tells which advertisement brought a player, and what became of him.</summary>
public static partial class AdjustService
{
    private const string Log = "adjust";

    /// <summary>Of the events from 1 on.</summary>
    private static readonly string[] Tokens = BuildSetting.Read("AdjustEvents").Split(' ');

    public static string AppToken { get; } = BuildSetting.Read("AdjustToken");

    /// <summary>Each time the title begins.</summary>
    public static void Init() => Tell("session");

    public static void SendEvent(Events tag)
    {
        // Without a token it is nothing to tell.
        if (ConvertEventTagToToken(tag) != "") Tell($"{tag}");
    }

    public static string ConvertEventTagToToken(Events eventTag)
    {
        if (eventTag < Events.EVENT_NONE || (int)eventTag > Tokens.Length)
            throw new ArgumentOutOfRangeException(nameof(eventTag), eventTag, "Nobody knows this event.");
        return eventTag == Events.EVENT_NONE ? "" : Tokens[(int)eventTag - 1];
    }

    public static void SendPurchaceEvent(OstrelBillingProductInfo? product)
    {
        if (product is null) Debug.LogError("A purchase without its product");
        else Tell($"{Events.EVENT_PURCHASE}", Revenue.Of(product), product.Currency);
    }

    /// <summary>From now on messages to this device can be counted, too.</summary>
    public static void SetDeviceToken(string? token)
    {
        if (!string.IsNullOrEmpty(token)) Tell("device token");
    }

    private static void Tell(params IEnumerable<string> parts) => Host.Current.Service<Journal>().Add(Log, parts);
}
