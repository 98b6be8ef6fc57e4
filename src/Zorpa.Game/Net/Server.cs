using System.Text.Json;

namespace Zorpa;

/// <summary>
/// The only way to the game server. Until somebody has signed in, only the ways to do so lead there; everything else is
/// answered from what the device kept of earlier replies, or not at all.
/// </summary>
public static partial class Server
{
    /// <summary>What messages need of the game. Both lead to the host that runs, so one answer serves all.</summary>
    static Server() => (SavingMessage.Store, SecureMessage.Encrypt) = (QuentaResources.SaveNonAssetFile, StringCryptor.PacketEncrypt);

    /// <summary>Says who is playing. A secret between server and device: it never stands in a log.</summary>
    public static string Cookie { get => Current.Cookie; set => Current.Cookie = value; }

    public static bool IsLoginSuccess => !string.IsNullOrEmpty(Cookie);

    private static Session Current => Host.Current.Service<Session>();

    public static void Request<T>(CipherString path, Action<T>? successCallback, params Query[] queries) where T : Message, new() =>
        Request(path, null, successCallback, null, queries);

    public static void Request<T>(CipherString path, Action<T>? successCallback, Action<long>? failCallback, params Query[] queries)
        where T : Message, new() =>
        Request(path, null, successCallback, failCallback, queries);

    public static void Request<T>(CipherString path, Message? request, Action<T>? successCallback, params Query[] queries)
        where T : Message, new() =>
        Request(path, request, successCallback, null, queries);

    public static void Request<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, params Query[] queries)
        where T : Message, new()
    {
        // The very entries of the table: an address that only reads the same is no way in.
        if (IsLoginSuccess || IsLogin(path) || path == ServerAPI.FACEBOOK_ON)
            RequestToServer(path, request, successCallback, failCallback, queries);
        else
            RequestToLocal(path, successCallback);
    }

    /// <summary>
    /// For what must arrive and count once. The caller hears of every failure, also of a lost connection, with the way to send
    /// the same request again.
    /// </summary>
    public static void Report<T>(CipherString path, Message request, Action<T> successCallback, Action<long, Action> failCallback)
        where T : Message, new()
    {
        PostRequest<T>? report = null;
        report = new PostRequest<T>(
            BuildAPI(path), request, Keeping(path, successCallback), code => failCallback(code, () => Http.Post(report!)))
        {
            HandlesLoss = true,
        };
        Http.Post(report);
    }

    /// <summary>The same for what the server can refuse with a T2, which is empty when there was no answer.</summary>
    public static void Report<T1, T2>(CipherString path, Message request, Action<T1> successCallback, Action<T2, Action> failCallback)
        where T1 : Message, new()
        where T2 : Message, new()
    {
        PostRequest<T1, T2>? report = null;
        report = new PostRequest<T1, T2>(
            BuildAPI(path), request, Keeping(path, successCallback), refusal => failCallback(refusal, () => Http.Post(report!)))
        {
            HandlesLoss = true,
        };
        Http.Post(report);
    }

    /// <summary>Under a cover. The device keeps the reply only when the condition holds.</summary>
    public static void RequestWithSaveCondition<T>(
        CipherString path, Message? request, Action<T>? successCallback, Func<T, bool>? saveCondition, params Query[] queries)
        where T : Message, new() =>
        RequestWithSaveCondition(path, request, successCallback, null, saveCondition, queries);

    public static void RequestWithSaveCondition<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, Func<T, bool>? saveCondition,
        params Query[] queries)
        where T : Message, new()
    {
        if (IsLoginSuccess || IsLogin(path))
            RequestToServerWithSaveCondition(path, request, successCallback, failCallback, saveCondition, queries);
        else
            RequestToLocal(path, successCallback);
    }

    /// <summary>The server can refuse with a T2. These always go to the server.</summary>
    public static void Request<T1, T2>(CipherString path, Action<T1>? successCallback, Action<T2>? failCallback, params Query[] queries)
        where T1 : Message, new()
        where T2 : Message, new() =>
        Request(path, null, successCallback, failCallback, queries);

    public static void Request<T1, T2>(
        CipherString path, Message? request, Action<T1>? successCallback, Action<T2>? failCallback, params Query[] queries)
        where T1 : Message, new()
        where T2 : Message, new() =>
        Http.Post(BuildAPI(path, queries), request, Keeping(path, successCallback), failCallback);

    /// <summary>What the device kept of the last reply; null without a readable one.</summary>
    public static T? GetLocalRequest<T>(CipherString path) where T : Message, new() => ReadKept<T>(LocalName(path));

    /// <summary>What the device answers with from now on until somebody has signed in.</summary>
    internal static void SetLocalRequest(CipherString path, Message reply) =>
        QuentaResources.SaveNonAssetFile(LocalName(path), ObjectMapper.Write(reply));

    /// <summary>A message from a file on the device; null when there is none, or when it is damaged, which is told.</summary>
    internal static T? ReadKept<T>(string filePath) where T : Message, new()
    {
        try
        {
            return Message.Create<T>(QuentaResources.GetNonAssetFile(filePath));
        }
        catch (JsonException error)
        {
            Debug.LogError($"{filePath} can't be read and counts as missing", error.Message);
            return null;
        }
    }

    /// <summary>A request that is sent again meanwhile gets no answer of its own.</summary>
    public static bool IsUnderWay(CipherString path, params Query[] queries) => Http.IsPending(BuildAPI(path, queries));

    public static void StopServerConnection() => Http.StopAll();

    /// <summary>The next request describes the device anew.</summary>
    public static void ResetAgent() => WebRequestHelper.ResetAgent();

    /// <summary>The address of a call, below the API root.</summary>
    public static string BuildAPI(CipherString path, params Query[] queries) =>
        queries.Length == 0 ? path.ToString() : $"{path}?{string.Join<Query>('&', queries)}";

    private static bool IsLogin(CipherString path) =>
        path == ServerAPI.LOGIN || path == ServerAPI.LOGIN_BY_TOKEN || path == ServerAPI.MIGRATE;

    private static void RequestToServer<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, Query[] queries)
        where T : Message, new() =>
        Http.Post(BuildAPI(path, queries), request, Keeping(path, successCallback), failCallback);

    private static void RequestToServerWithSaveCondition<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, Func<T, bool>? saveCondition,
        Query[] queries)
        where T : Message, new()
    {
        LoadingManager.ShowServerConnectEffect();
        Http.Post<T>(BuildAPI(path, queries), request, OnSuccess, failCallback);

        void OnSuccess(T reply)
        {
            LoadingManager.Instance.Uncover(LoadingManager.LoadingFlag.SERVER);
            successCallback?.Invoke(reply);
            if (saveCondition?.Invoke(reply) == true) reply.Save(LocalName(path));
        }
    }

    /// <summary>Answers before it returns.</summary>
    private static void RequestToLocal<T>(CipherString path, Action<T>? successCallback) where T : Message, new()
    {
        if (GetLocalRequest<T>(path) is { } reply) successCallback?.Invoke(reply);
    }

    private static Action<T> Keeping<T>(CipherString path, Action<T>? successCallback) where T : Message => reply =>
    {
        successCallback?.Invoke(reply);
        reply.Save(LocalName(path));
    };

    private static string LocalName(CipherString path) => $"{ServerAPI.LOCAL_DATA_ROOT}{path}";

    private sealed class Session
    {
        public string Cookie { get; set; } = "";
    }
}
