using System.Security.Cryptography;

namespace Zorpa.Backend;

/// <summary>Who is logged in, by the cookie that only they know.</summary>
internal sealed class Sessions
{
    private readonly Dictionary<string, (string Uid, string Token)> _players = [];

    /// <summary>Logs a player in and ends the session that the same player had before.</summary>
    public string Open(string uid)
    {
        foreach (var (earlier, _) in _players.Where(session => session.Value.Uid == uid).ToList()) _players.Remove(earlier);
        var cookie = $"session={RandomNumberGenerator.GetHexString(32)}";
        _players.Add(cookie, (uid, ""));
        return cookie;
    }

    /// <summary>Null when nobody has this cookie, or no longer.</summary>
    public string? Find(string cookie) => _players.TryGetValue(cookie, out var session) ? session.Uid : null;

    /// <summary>The player has shown this token since the login, and may spend money as long as it is good.</summary>
    public void Authorize(string cookie, string token) => _players[cookie] = _players[cookie] with { Token = token };

    /// <summary>Empty for who has shown none.</summary>
    public string TokenOf(string cookie) => _players.GetValueOrDefault(cookie).Token ?? "";
}
