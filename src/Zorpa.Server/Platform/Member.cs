using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Somebody who can sign in. The key names them to everybody, and the uid says whose town they play in.</summary>
internal sealed record Member(string Key, PBProvider Provider, string Uid)
{
    public bool IsGuest => Provider == PBProvider.ProviderGuest;
}
