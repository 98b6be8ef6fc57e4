/*
 * Turns a reply into an action for the caller: status 200 is read as T1 and goes through Tell, 206
 * as T2 and goes straight to failCallback. Reading comes before the action is made, so an
 * unreadable body throws before any callback runs.
 */
using System.Net;

namespace Zorpa;

/// <summary>A request that the server can refuse with a message, by the status 206.</summary>
internal sealed class PostRequest<T1, T2>(string uri, Message? request, Action<T1>? callback, Action<T2>? failCallback)
    : PostRequest(uri, request)
    where T1 : Message, new()
    where T2 : Message, new()
{
    public override bool IsRefusalTyped => true;

    /// <summary>
    /// A failCallback alone does not silence the dialogue in Http.Refuse.
    /// </summary>
    public override bool HandlesErrors => HandlesLoss;

    public override Action Read(WebReply reply)
    {
        switch (reply.Status)
        {
            case HttpStatusCode.OK:
                var message = Message.Create<T1>(reply.Body);
                return () => Tell(message, callback);
            case HttpStatusCode.PartialContent:
                var refusal = Message.Create<T2>(reply.Body);
                return () => failCallback?.Invoke(refusal);
            default:
                return () => Fail(0);
        }
    }

    /// <summary>
    /// This callback takes no number, so it gets an empty T2.
    /// </summary>
    public override void Fail(long code) => failCallback?.Invoke(new T2());

    public override string Describe(Exception error) => "CALLBACK_FAIL";
}
