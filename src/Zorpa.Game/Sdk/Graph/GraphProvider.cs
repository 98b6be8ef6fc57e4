namespace Zorpa.Sdk;

/// <summary>Where the player signed in, and where the player's friends are.</summary>
public class GraphProvider : GraphReader
{
    internal GraphProvider() { }

    public AuthProvider providerId() => Native.Provider;
}
