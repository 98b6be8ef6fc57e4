namespace Zorpa.Engine;

/// <summary>A scene on its way in.</summary>
public sealed class SceneLoading
{
    internal SceneLoading(Host host, string name, bool adding) => (Name, Adding, Host) = (name, adding, host);

    public string Name { get; }
    public bool Adding { get; }
    internal Host Host { get; }

    /// <summary>From 0 to 0.9 while reading, 1 when the scene is there.</summary>
    public float Progress { get; private set; }

    /// <summary>While false the scene waits, read but not there.</summary>
    public bool MayActivate { get; set; } = true;

    public bool IsDone => Progress >= 1;
}
