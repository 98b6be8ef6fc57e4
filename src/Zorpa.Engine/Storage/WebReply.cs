using System.Net;
using System.Net.Http.Headers;

namespace Zorpa.Engine;

/// <summary>What a server answered; without a status there was no answer, and the error tells why.</summary>
public sealed record WebReply(HttpStatusCode? Status, HttpResponseHeaders? Headers, byte[] Body, string Error)
{
    /// <summary>Those that tell of the body: its type, its language.</summary>
    public HttpContentHeaders? BodyHeaders { get; init; }

    /// <summary>Of HTTP, as it was spoken.</summary>
    public Version? Version { get; init; }
}
