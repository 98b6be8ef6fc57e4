namespace Zorpa;

/// <summary>A call on its way: what is asked, and what the caller wants to hear.</summary>
internal abstract class PostRequest(string uri, Message? request)
{
    private IDisposable? _cover;

    /// <summary>With its queries; two requests with the same one are the same.</summary>
    public string Uri => uri;

    /// <summary>For logs: queries can hold what only the server may know.</summary>
    public string Name => uri.Split('?')[0];

    /// <summary>As it was when it was posted, for every attempt; null when there is nothing to say.</summary>
    public byte[]? Body { get; } = request?.ToByte();

    /// <summary>One for all attempts: by it the server recognises a request whose answer was lost. Null before the first.</summary>
    public string? Trid { get; set; }

    /// <summary>A refusal is a message of its own, not just a number.</summary>
    public abstract bool IsRefusalTyped { get; }

    /// <summary>The caller tells the player itself when something fails.</summary>
    public abstract bool HandlesErrors { get; }

    /// <summary>It also sees to a lost connection: nobody is led to the title, and the requests behind it try for themselves.</summary>
    public bool HandlesLoss { get; init; }

    /// <summary>Nobody waits for the answer, so nothing covers the screen.</summary>
    public bool IsQuiet { get; set; }

    public void Cover() => _cover ??= LoadingManager.HoldServerConnectEffect();

    public void Uncover()
    {
        _cover?.Dispose();
        _cover = null;
    }

    /// <summary>Understands a reply, and gives back what tells the caller.</summary>
    public abstract Action Read(WebReply reply);

    public abstract void Fail(long code);

    /// <summary>For the log, when a callback breaks.</summary>
    public abstract string Describe(Exception error);

    /// <summary>
    /// The caller hears of a reply when the clock is right. What the server counts comes last, because it holds already what
    /// callers add: the present in a letter, the reward of a photo set.
    /// </summary>
    protected void Tell<T>(T reply, Action<T>? callback) where T : Message
    {
        var balances = Balances.Of(reply, request);
        TimeManager.SetServerTime(balances.Time);
        try
        {
            callback?.Invoke(reply);
        }
        finally
        {
            AppDirector.Player?.RenewGoods(balances);
            if (balances.Letters is { } areThere) LetterMark.IsLit = areThere;
        }
    }
}
