namespace Zorpa.Engine;

public enum LogLevel { Warning, Error }

/// <summary>What went wrong, with the object it happened to. Listeners pass it on; the program prints it.</summary>
public sealed class Log
{
    public event Action<LogLevel, string>? Written;

    public void Warning(EngineObject? source, string text) => Written?.Invoke(LogLevel.Warning, Name(source) + text);

    public void Error(EngineObject? source, string text) => Written?.Invoke(LogLevel.Error, Name(source) + text);

    /// <summary>Broken content is mended in its file, whoever came across it; other errors tell the way they took.</summary>
    public void Error(EngineObject? source, Exception error) =>
        Error(source, error is ContentException ? error.Message : error.ToString());

    /// <summary>Calls all who listen to an event. An error in one is logged, and the others hear of it all the same.</summary>
    internal void Tell(EngineObject? source, Action? listeners) => Tell(source, listeners, static listener => listener());

    internal void Tell<T>(EngineObject? source, T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                Error(source, error);
            }
        }
    }

    private static string Name(EngineObject? source) => source is null ? "" : $"{source}: ";
}
