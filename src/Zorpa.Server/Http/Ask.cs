using Google.Protobuf;
using Microsoft.AspNetCore.Http;

namespace Zorpa.Backend;

/// <summary>What a request says.</summary>
internal sealed class Ask(HttpRequest request, byte[] body)
{
    private const string TokenName = "cc=";

    /// <summary>No list comes in longer pages.</summary>
    private const int LongestPage = 300;

    public string Path => request.Path;

    /// <summary>The server's address, as whoever asks knows it.</summary>
    public Uri Root => new($"{request.Scheme}://{request.Host}{request.PathBase}/");

    /// <summary>The same for each attempt to send one request; empty when the sender doesn't care.</summary>
    public string Trid => request.Headers["trid"].ToString();

    public string Language => request.Headers.AcceptLanguage.ToString();
    public string Cookie => request.Headers.Cookie.ToString();

    /// <summary>What the platform gave to whoever signed in; it stands where the cookie will be after the login.</summary>
    public string Token => Cookie.StartsWith(TokenName, StringComparison.Ordinal) ? Cookie[TokenName.Length..] : "";

    public T Read<T>() where T : Message, new()
    {
        try
        {
            return Message.Create<T>(body);
        }
        catch (InvalidProtocolBufferException error)
        {
            throw new Refusal(ErrorCode.BadRequest, $"The body is no {typeof(T).Name}: {error.Message}");
        }
    }

    /// <summary>A value from the path or, behind it, from the query.</summary>
    public string Text(string name) =>
        (request.RouteValues.GetValueOrDefault(name) ?? request.Query[name].ToString()) is string { Length: > 0 } text
            ? text
            : throw new Refusal(ErrorCode.BadRequest, $"\"{name}\" is missing.");

    public int Number(string name) => int.TryParse(Text(name), out var number)
        ? number
        : throw new Refusal(ErrorCode.BadRequest, $"\"{name}\" is no number: {Text(name)}");

    public bool Flag(string name) => bool.TryParse(Text(name), out var flag)
        ? flag
        : throw new Refusal(ErrorCode.BadRequest, $"\"{name}\" is neither True nor False: {Text(name)}");

    /// <summary>Which part of a list is asked for.</summary>
    public (int Offset, int Count) Page() => (Math.Max(Number("offset"), 0), Math.Clamp(Number("count"), 0, LongestPage));
}
