namespace Zorpa.Tests;

/// <summary>The game with a server that a test plays.</summary>
public abstract class ServerTest : GameTest
{
    private protected ServerTest(TaskCompletionSource<Uri>? address = null) : this(new ScriptedServer(), address) { }

    private ServerTest(ScriptedServer backend, TaskCompletionSource<Uri>? address) : base(new HostSettings
    {
        Assemblies = [typeof(Game).Assembly, typeof(ServerTest).Assembly],
        Server = address?.Task ?? Task.FromResult(backend.Address),
    }) => Backend = backend;

    private protected ScriptedServer Backend { get; }

    /// <summary>What callbacks were told.</summary>
    protected List<string> Heard { get; } = [];

    protected void Hear(string what) => Heard.Add(what);

    /// <summary>Unless told otherwise, long enough for every attempt of a few requests.</summary>
    protected void Wait(float seconds = 5) => Host.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));

    public override void Dispose()
    {
        base.Dispose();
        Backend.Dispose();
    }
}
