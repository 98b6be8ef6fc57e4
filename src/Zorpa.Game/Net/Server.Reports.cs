namespace Zorpa;

public static partial class Server
{
    /// <summary>
    /// For what must arrive and count once. The caller hears of every failure, also of a lost connection, with the way to send
    /// the same request again.
    /// </summary>
    /// <param name="isQuiet">Nobody waits for the answer, until it has to be sent again.</param>
    public static void Report<T>(
        CipherString path, Message? request, Action<T> successCallback, Action<long, Action> failCallback, bool isQuiet = false,
        params Query[] queries)
        where T : Message, new()
    {
        PostRequest<T>? report = null;
        report = new PostRequest<T>(
            BuildAPI(path, queries), request, Keeping(path, successCallback), code => failCallback(code, () => SendAgain(report!)))
        {
            HandlesLoss = true,
            IsQuiet = isQuiet,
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
            BuildAPI(path), request, Keeping(path, successCallback), refusal => failCallback(refusal, () => SendAgain(report!)))
        {
            HandlesLoss = true,
        };
        Http.Post(report);
    }

    /// <summary>Whoever wants that waits for it.</summary>
    private static void SendAgain(PostRequest report)
    {
        report.IsQuiet = false;
        Http.Post(report);
    }
}
