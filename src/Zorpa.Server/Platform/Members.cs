using System.Security.Cryptography;
using System.Text;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Everybody who can sign in, and the one token that each of them has. Of secrets the file knows only hashes.</summary>
internal sealed class Members(ProgressFile file, TimeProvider time)
{
    private const int DaysToExpire = 30;

    /// <summary>Between a member's key and the secret in a token.</summary>
    private const char Seam = '.';

    public Member? Find(PBProvider provider, string providerKey) =>
        Find("provider = $provider AND provider_key = $key", ("$provider", (int)provider), ("$key", Guard(provider, providerKey)));

    public Member? Find(string key) => Find("user_key = $key", ("$key", key));

    /// <summary>
    /// A new member plays the town with the member's own number. The very first one finds there whatever was played before
    /// anybody signed in.
    /// </summary>
    public Member Add(PBProvider provider, string providerKey) => file.Change(connection =>
    {
        var key = RandomNumberGenerator.GetHexString(12);
        connection.Execute(
            "INSERT INTO members (user_key, provider, provider_key) VALUES ($user, $provider, $key)",
            ("$user", key), ("$provider", (int)provider), ("$key", Guard(provider, providerKey)));
        connection.Execute("UPDATE members SET uid = number WHERE user_key = $user", ("$user", key));
        return Find(key)!;
    });

    public void Move(Member member, string uid) => file.Change(connection =>
        connection.Execute("UPDATE members SET uid = $uid WHERE user_key = $user", ("$uid", uid), ("$user", member.Key)));

    /// <summary>Whether a guest has moved in: both play the same town since.</summary>
    public bool IsLinked(Member member) =>
        Find("uid = $uid AND provider = $guest", ("$uid", member.Uid), ("$guest", (int)PBProvider.ProviderGuest)) is not null;

    /// <summary>True for the first time that a member is thanked for linking a town.</summary>
    public bool Thank(Member member) => file.Change(connection =>
        connection.Execute("UPDATE members SET is_thanked = 1 WHERE user_key = $user AND is_thanked = 0", ("$user", member.Key)) > 0);

    /// <summary>Gives out a new token. The one before is no longer good for anything.</summary>
    public PBSignInResponse Admit(Member member)
    {
        var secret = RandomNumberGenerator.GetHexString(32);
        return Welcome(member, $"{member.Key}{Seam}{secret}", Hash(secret));
    }

    /// <summary>The same token, good for longer. A new one could get lost on its way, and its owner with it.</summary>
    public PBSignInResponse Renew(string token) => Welcome(Prove(token), token, Hash(SecretOf(token)));

    /// <summary>Null for anything but a good token.</summary>
    public Member? Holder(string token) => Test(token, out var member) == 0 ? member : null;

    /// <summary>Whose token it is; refuses any that isn't good.</summary>
    public Member Prove(string token) => Test(token, out var member) is var fault && fault == 0
        ? member!
        : throw new Refusal(fault, $"The token is not good: {fault}");

    private static string SecretOf(string token) => token[(token.IndexOf(Seam, StringComparison.Ordinal) + 1)..];

    private static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));

    /// <summary>Who knows a guest's key is the guest.</summary>
    private static string Guard(PBProvider provider, string key) =>
        provider == PBProvider.ProviderGuest ? Convert.ToHexString(Hash(key)) : key;

    private PBSignInResponse Welcome(Member member, string token, byte[] hash) => file.Change(connection =>
    {
        var now = time.GetUtcNow();
        var end = now.AddDays(DaysToExpire).ToUnixTimeMilliseconds();
        connection.Execute(
            "UPDATE members SET token = $token, token_end = $end WHERE user_key = $user",
            ("$token", hash), ("$end", end), ("$user", member.Key));
        return new PBSignInResponse
        {
            UserKey = member.Key,
            AccessToken = token,
            CreatedTime = now.ToUnixTimeMilliseconds(),
            ExpireTime = end,
        };
    });

    /// <summary>What is wrong with a token; 0 when it is good.</summary>
    private ErrorCode Test(string token, out Member? member)
    {
        var found = member = Find(token.Split(Seam)[0]);
        if (found is null) return ErrorCode.TokenInvalid;
        return file.Change(connection =>
        {
            using var command = connection.Command("SELECT token, token_end FROM members WHERE user_key = $user", ("$user", found.Key));
            using var row = command.ExecuteReader();
            if (!row.Read() || row[0] is not byte[] hash) return ErrorCode.TokenInvalid;
            if (!CryptographicOperations.FixedTimeEquals(hash, Hash(SecretOf(token)))) return ErrorCode.TokenPurged;
            return row.GetInt64(1) < time.GetUtcNow().ToUnixTimeMilliseconds() ? ErrorCode.TokenExpired : 0;
        });
    }

    private Member? Find(string condition, params (string Name, object Value)[] values) => file.Change(connection =>
    {
        using var command = connection.Command($"SELECT user_key, provider, provider_key, uid FROM members WHERE {condition}", values);
        using var row = command.ExecuteReader();
        return row.Read() ? new Member(row.GetString(0), (PBProvider)row.GetInt32(1), row.GetString(2), row.GetString(3)) : null;
    });
}
