namespace Zorpa.Sdk;

/// <summary>The player, whoever they signed in with.</summary>
public sealed class ProfileGraphInterface : GraphReader
{
    internal ProfileGraphInterface() { }
}
