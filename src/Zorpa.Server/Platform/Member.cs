using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Somebody who can sign in. The key names them to everybody, and the uid says whose town they play in.</summary>
/// <param name="ProviderKey">Of a guest it is only the hash of a secret.</param>
internal sealed record Member(string Key, PBProvider Provider, string ProviderKey, string Uid)
{
    public bool IsGuest => Provider == PBProvider.ProviderGuest;
}
