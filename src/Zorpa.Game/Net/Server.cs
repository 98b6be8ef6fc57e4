using System.Text.Json;

namespace Zorpa;

/// <summary>
/// The only way to the game server. Until somebody has signed in, only the ways to do so lead there; everything else is
/// answered from what the device kept of earlier replies, or not at all. While somebody waits for an answer a cover lies over
/// the screen. The clock is set before the caller hears of a reply, and afterwards the player has what the server says.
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
        where T : Message, new() =>
        Request(path, request, successCallback, failCallback, queries, isQuiet: false);

    /// <summary>For what nobody waits for: there is no cover, and the player goes on.</summary>
    public static void RequestQuietly<T>(CipherString path, Action<T>? successCallback, params Query[] queries) where T : Message, new() =>
        RequestQuietly(path, null, successCallback, null, queries);

    public static void RequestQuietly<T>(
        CipherString path, Action<T>? successCallback, Action<long>? failCallback, params Query[] queries)
        where T : Message, new() =>
        RequestQuietly(path, null, successCallback, failCallback, queries);

    public static void RequestQuietly<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, params Query[] queries)
        where T : Message, new() =>
        Request(path, request, successCallback, failCallback, queries, isQuiet: true);

    /// <summary>The device keeps the reply only when the condition holds.</summary>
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
            Http.Post(BuildAPI(path, queries), request, Keeping(path, successCallback, saveCondition), failCallback);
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

    /// <summary>Somebody waits now for a request that is under way, however quietly it began.</summary>
    public static void Cover(CipherString path, params Query[] queries) => Http.Cover(BuildAPI(path, queries));

    public static void StopServerConnection() => Http.StopAll();

    /// <summary>The next request describes the device anew.</summary>
    public static void ResetAgent() => WebRequestHelper.ResetAgent();

    /// <summary>The address of a call, below the API root.</summary>
    public static string BuildAPI(CipherString path, params Query[] queries) =>
        queries.Length == 0 ? path.ToString() : $"{path}?{string.Join<Query>('&', queries)}";

    private static bool IsLogin(CipherString path) =>
        path == ServerAPI.LOGIN || path == ServerAPI.LOGIN_BY_TOKEN || path == ServerAPI.MIGRATE;

    private static void Request<T>(
        CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback, Query[] queries, bool isQuiet)
        where T : Message, new()
    {
        // The very entries of the table: an address that only reads the same is no way in.
        if (IsLoginSuccess || IsLogin(path) || path == ServerAPI.FACEBOOK_ON)
            Http.Post(BuildAPI(path, queries), request, Keeping(path, successCallback), failCallback, isQuiet);
        else
            RequestToLocal(path, successCallback);
    }

    /// <summary>Answers before it returns.</summary>
    private static void RequestToLocal<T>(CipherString path, Action<T>? successCallback) where T : Message, new()
    {
        if (GetLocalRequest<T>(path) is { } reply) successCallback?.Invoke(reply);
    }

    private static Action<T> Keeping<T>(CipherString path, Action<T>? successCallback) where T : Message =>
        Keeping(path, successCallback, _ => true);

    private static Action<T> Keeping<T>(CipherString path, Action<T>? successCallback, Func<T, bool>? saveCondition)
        where T : Message => reply =>
    {
        successCallback?.Invoke(reply);
        if (saveCondition?.Invoke(reply) == true) reply.Save(LocalName(path));
    };

    private static string LocalName(CipherString path) => $"{ServerAPI.LOCAL_DATA_ROOT}{path}";

    private sealed class Session
    {
        public string Cookie { get; set; } = "";
        public bool IsReachable { get; set; } = true;
    }
}
