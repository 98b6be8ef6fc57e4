namespace Zorpa.Sdk;

/// <summary>Friends who don't play yet.</summary>
public sealed class NonGameFriendsGraphInterface : GraphReader
{
    internal NonGameFriendsGraphInterface() { }
}
