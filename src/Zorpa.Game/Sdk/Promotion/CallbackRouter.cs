using System.Text.Json;
using Zorpa;

namespace VessaCorp.Skarn.Promotion;

/// <summary>Takes the promotion's answers to those who wait for them, whichever scene is there by then.</summary>
public sealed class CallbackRouter : Component
{
    public const string ReceiverName = "VessaCorpSkarnPromotionSDK";

    private static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web) { TypeInfoResolver = GameJson.Default };

    private static Registry Waiting => Host.Current.Service<Registry>();

    /// <summary>Gives the key by which answers find the callback, or -1 for none.</summary>
    public static int registerCallback(PromotionCallback? callback)
    {
        Find();
        if (callback is null) return -1;
        var key = Waiting.NextKey++;
        Waiting.Callbacks.Add(key, callback);
        foreach (var (other, value) in Waiting.Callbacks) Debug.Log($"registerCallback Key: {other}, value: {value}");
        return key;
    }

    /// <summary>It goes with its scene, so each may need a new one.</summary>
    internal static CallbackRouter Find() => Host.Current.Scenes.Find<CallbackRouter>() is { } router && router.Exists()
        ? router
        : new SceneObject(ReceiverName).Add<CallbackRouter>();

    public void sendInitializeSuccessMessage(string json) =>
        Route<InitializeCallback>(json, (callback, _) => callback.onInitializeSuccess());

    public void sendInitializeErrorMessage(string json) =>
        Route<InitializeCallback>(json, (callback, answer) => callback.onInitializeError(answer.Code, answer.Message));

    public void sendTriggerMessageMessage(string json) =>
        Route<TriggerCallback>(json, (callback, answer) => callback.onTriggerMessage(answer.Code, answer.Message));

    public void sendTriggerErrorMessage(string json) =>
        Route<TriggerCallback>(json, (callback, answer) => callback.onTriggerError(answer.Code, answer.Message));

    /// <summary>Until this one comes, a callback can hear more.</summary>
    public void sendRemoveCallbackMessage(string json)
    {
        if (Read(json).Key is { } key) Waiting.Callbacks.Remove(key);
    }

    private static void Route<T>(string json, Action<T, CallbackRequest> call) where T : PromotionCallback
    {
        var answer = Read(json);
        if (answer.Key is { } key && Waiting.Callbacks.TryGetValue(key, out var callback)) call((T)callback, answer);
    }

    private static CallbackRequest Read(string json) => JsonSerializer.Deserialize(json, Form.Of<CallbackRequest>())!;

    private sealed class Registry
    {
        public int NextKey { get; set; }
        public Dictionary<int, PromotionCallback> Callbacks { get; } = [];
    }
}
