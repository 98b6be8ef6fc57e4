namespace Zorpa.Engine;

/// <summary>What a host is reading right now: a file that needs itself must be told, not followed for ever.</summary>
internal sealed class FilesBeingRead
{
    private readonly List<string> _names = [];

    public T Read<T>(AssetFile file, Func<T> read)
    {
        if (_names.Contains(file.Name))
            throw new FormatException($"{file.Name} would contain itself: {string.Join(" > ", _names)} > {file.Name}.");
        _names.Add(file.Name);
        try
        {
            return read();
        }
        finally
        {
            _names.Remove(file.Name);
        }
    }
}
