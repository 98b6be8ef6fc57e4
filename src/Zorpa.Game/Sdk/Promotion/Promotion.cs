/*
 * Keeps the list of promotions fetched from the server and looks channels up in it. A successful
 * initialize fills the list, so triggerChannel finds a page only after that reply has come. Both
 * register their callback first, run their work through Calls.Start and end in Answer, which sends
 * the outcome as JSON through CallbackRouter and then frees the key.
 */
using System.Text.Json.Nodes;
using PB.Platform;
using Zorpa.Sdk;

namespace VessaCorp.Skarn.Promotion;

/// <summary>Opens the pages that the server has placed on the game's channels.</summary>
public sealed class Promotion
{
    private const int NothingPlaced = -1;

    private readonly PlatformServer _server = Host.Current.Service<PlatformServer>();
    /// <summary>
    /// Replaced as a whole by each successful fetch; a failed one leaves the former list in use.
    /// </summary>
    private IReadOnlyList<PBPromotion> _placed = [];

    internal Action<string, string>? PageOpened { get; set; }

    public void initialize(string appId, string appVersion, string userKey, Phase phase, InitializeCallback? callback)
    {
        var key = CallbackRouter.registerCallback(callback);
        Calls.Start("PromotionManager.initialize", Fetch, true, (reply, error) =>
        {
            if (reply is not null) _placed = reply.Promotions;
            Answer(key, error, router => router.sendInitializeSuccessMessage, router => router.sendInitializeErrorMessage);
        });

        Task<PBPromotionsResponse> Fetch() => _server.Ask<PBPromotionsResponse>("platform/promotions");
    }

    public void triggerChannel(string trigger, string language, TriggerCallback? callback)
    {
        var key = CallbackRouter.registerCallback(callback);
        Calls.Start("PromotionManager.triggerChannel", () => Find(trigger), true, (found, error) =>
        {
            // The page is announced before the callback is answered, and also when the caller gave
            // no callback.
            if (found is not null) PageOpened?.Invoke(found.Page, found.Title);
            Answer(key, error, router => router.sendTriggerMessageMessage, router => router.sendTriggerErrorMessage);
        });
    }

    // Nobody follows players of this machine, and its pages look like the game.
    public void sendTrackingToken(string token) { }
    public void sendTrackingDeeplink(string deeplink) { }
    public Result registerUIConfigurationFile(string filename) => NoLook;
    public Result registerUIConfiguration(string json) => NoLook;
    public Result registerWebUIEventHandlerClass(string className) => NoLook;

    private static Result NoLook => new(false, "Promotions have no look of their own here.");

    /// <summary>
    /// Takes the first promotion on the channel, in the server's order. Without a match it throws
    /// at once instead of returning a failed task.
    /// </summary>
    private Task<PBPromotion> Find(string channel) => Task.FromResult(
        _placed.FirstOrDefault(promotion => promotion.Channel == channel)
        ?? throw new PlatformException(NothingPlaced, $"Nothing is placed on {channel}."));

    private static void Answer(
        int key, Error? error, Func<CallbackRouter, Action<string>> success, Func<CallbackRouter, Action<string>> failure)
    {
        var router = CallbackRouter.Find();
        // A null callback was registered as -1, while real keys count up from 0, so the router
        // finds nobody for such an answer and drops it.
        var answer = new JsonObject
        {
            ["key"] = key,
            ["code"] = error?.getCode() ?? Error.NoError,
            ["message"] = error?.getMessage() ?? "",
        }.ToJsonString();
        (error is null ? success : failure)(router)(answer);
        // The outcome has to go first: once the key is removed, the router can't find the callback
        // any more.
        router.sendRemoveCallbackMessage(answer);
    }
}
