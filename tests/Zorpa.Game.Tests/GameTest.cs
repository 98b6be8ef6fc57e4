namespace Zorpa.Tests;

/// <summary>The game without a window, with a folder of its own, that remembers what it logged.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest(HostSettings? settings = null)
    {
        Host = new Host(settings ?? new HostSettings
        {
            Assemblies = [typeof(Game).Assembly],
            StorageFolder = Path.Combine(Path.GetTempPath(), $"zorpa-{Guid.NewGuid():N}"),
        });
        Host.Log.Written += (_, text) => Logged.Add(text);
    }

    protected Host Host { get; }
    protected List<string> Logged { get; } = [];

    /// <summary>What the open message of that kind says, which closes then; null when there is none.</summary>
    protected string? Read<T>() where T : BaseDialogue
    {
        var text = Host.Scenes.Find<T>()?.Object.FindNamed("Description")?.Need<Text>().Value.TrimEnd();
        Dialogue.Close<T>();
        return text;
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        if (Directory.Exists(Host.Storage.Location)) Directory.Delete(Host.Storage.Location, recursive: true);
        GC.SuppressFinalize(this);
    }
}
