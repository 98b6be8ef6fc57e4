using System.Security.Cryptography;

namespace Zorpa.Backend;

/// <summary>Who is logged in, by the cookie that only they know.</summary>
internal sealed class Sessions
{
    private readonly Dictionary<string, string> _players = [];

    /// <summary>Logs a player in and ends the session that the same player had before.</summary>
    public string Open(string uid)
    {
        foreach (var (earlier, _) in _players.Where(session => session.Value == uid).ToList()) _players.Remove(earlier);
        var cookie = $"session={RandomNumberGenerator.GetHexString(32)}";
        _players.Add(cookie, uid);
        return cookie;
    }

    /// <summary>Null when nobody has this cookie, or no longer.</summary>
    public string? Find(string cookie) => _players.GetValueOrDefault(cookie);
}
