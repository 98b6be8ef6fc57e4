/*
 * Reads the body as T without looking at the status, and returns the action that passes it on
 * through Tell.
 */
namespace Zorpa;

/// <summary>A request whose refusal is a number.</summary>
internal sealed class PostRequest<T>(string uri, Message? request, Action<T>? callback, Action<long>? failCallback)
    : PostRequest(uri, request)
    where T : Message, new()
{
    public override bool IsRefusalTyped => false;

    /// <summary>
    /// With a failCallback, the default case of Http.Refuse shows no dialogue and leaves the
    /// telling to it.
    /// </summary>
    public override bool HandlesErrors => failCallback is not null;

    public override Action Read(WebReply reply)
    {
        var message = Message.Create<T>(reply.Body);
        return () => Tell(message, callback);
    }

    public override void Fail(long code) => failCallback?.Invoke(code);

    public override string Describe(Exception error) => $"callback Fail \n{error.Message}\n{error.StackTrace} ";
}
