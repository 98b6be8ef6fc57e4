/*
 * Carries status, body and an optional cookie from Exchange to the HTTP response, which Send fills
 * in.
 */
using Microsoft.AspNetCore.Http;

namespace Zorpa.Backend;

internal sealed record Reply(int Status, byte[] Body)
{
    /// <summary>Set by a login.</summary>
    public string? Cookie { get; init; }

    public static Reply Ok(byte[] body) => new(StatusCodes.Status200OK, body);

    public static Reply Unauthorized { get; } = new(StatusCodes.Status401Unauthorized, []);

    public async Task Send(HttpResponse response)
    {
        // Status and headers have to be set before the body is written, because the first bytes
        // send them off.
        response.StatusCode = Status;
        response.ContentType = "application/x-protobuf";
        response.ContentLength = Body.Length;
        if (Cookie is not null) response.Headers.SetCookie = Cookie;
        await response.Body.WriteAsync(Body).ConfigureAwait(false);
    }
}
