namespace Zorpa.Sdk;

/// <summary>Friends who play, too.</summary>
public sealed class GameFriendsGraphInterface : GraphReader
{
    internal GameFriendsGraphInterface() { }
}
