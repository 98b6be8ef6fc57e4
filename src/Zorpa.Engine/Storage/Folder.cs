namespace Zorpa.Engine;

/// <summary>
/// A folder of the program's own. Names are relative to it and never lead out of it;
/// a file is written whole or not at all.
/// </summary>
public sealed class Folder(string path)
{
    private const string Unfinished = ".new";

    private static readonly FileStreamOptions Usual = new() { Mode = FileMode.Create, Access = FileAccess.Write };

    /// <summary>Windows keeps every user's folders from the others by itself.</summary>
    private static readonly FileStreamOptions Private = OperatingSystem.IsWindows() ? Usual : new()
    {
        Mode = FileMode.Create,
        Access = FileAccess.Write,
        UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite,
    };

    public string Location { get; } = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path));

    public Folder Sub(string name) => new(Find(name));

    public bool Has(string name) => File.Exists(Find(name));

    /// <summary>The content, or null when there is no such file.</summary>
    public byte[]? Read(string name)
    {
        var file = Find(name);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    /// <param name="isPrivate">Keeps the machine's other users from reading it.</param>
    public void Write(string name, ReadOnlySpan<byte> content, bool isPrivate = false)
    {
        var file = Find(name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        RemoveLeftovers(file);
        var unfinished = $"{file}.{Guid.NewGuid():N}{Unfinished}";
        try
        {
            using (var stream = new FileStream(unfinished, isPrivate ? Private : Usual))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(unfinished, file, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }

    public void Delete(string name)
    {
        var file = Find(name);
        if (File.Exists(file)) File.Delete(file);
    }

    /// <summary>The full path of a name, for those who must hand a path on.</summary>
    public string Find(string name)
    {
        var full = Path.GetFullPath(Path.Combine(Location, name));
        // Only the topmost folder of a disk ends with a separator.
        var inside = Path.EndsInDirectorySeparator(Location) ? Location : Location + Path.DirectorySeparatorChar;
        if (full == Location || full.StartsWith(inside, StringComparison.Ordinal)) return full;
        throw new UnauthorizedAccessException($"\"{name}\" leads out of {Location}.");
    }

    /// <summary>Whoever was killed while writing never came back for them. Younger ones may be somebody's who writes just now.</summary>
    private static void RemoveLeftovers(string file)
    {
        var yesterday = TimeProvider.System.GetUtcNow().UtcDateTime.AddDays(-1);
        foreach (var leftover in Directory.EnumerateFiles(Path.GetDirectoryName(file)!, $"{Path.GetFileName(file)}.*{Unfinished}"))
            if (File.GetLastWriteTimeUtc(leftover) < yesterday) File.Delete(leftover);
    }
}
