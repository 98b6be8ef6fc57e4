/*
 * Gives each test its own running host, collects the texts that host logs in Logged, and clears
 * the host and its stored files away when the test ends.
 */
namespace Zorpa.Engine.Tests;

/// <summary>A host without a window that remembers what it logged.</summary>
public abstract class TestHost : IDisposable
{
    protected TestHost(HostSettings? settings = null)
    {
        Host = new Host(settings ?? new HostSettings());
        Host.Log.Written += (_, text) => Logged.Add(text);
    }

    protected Host Host { get; }
    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        Host.Dispose();
        // The location is still read from the disposed host. A test that stored nothing may have
        // no directory, and Delete would throw without the check.
        if (Directory.Exists(Host.Storage.Location)) Directory.Delete(Host.Storage.Location, recursive: true);
        GC.SuppressFinalize(this);
    }
}

/// <summary>Writes down every call of its life.</summary>
public sealed class Diary : Component
{
    /// <summary>
    /// Notes go to the list set in the current async flow; while it is null they are dropped.
    /// </summary>
    public static readonly AsyncLocal<List<string>?> Open = new();

    protected override void OnCreated() => Note("created");
    protected override void OnEnabled() => Note("enabled");
    protected override void OnStarted() => Note("started");
    protected override void OnUpdate() => Note("update");
    protected override void OnLateUpdate() => Note("late");
    protected override void OnDisabled() => Note("disabled");
    protected override void OnDestroyed() => Note("destroyed");

    private void Note(string moment) => Open.Value?.Add($"{Object.Name} {moment}");
}
