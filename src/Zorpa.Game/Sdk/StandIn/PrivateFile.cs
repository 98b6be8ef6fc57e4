using System.Text.Json;

namespace Zorpa.Sdk;

/// <summary>
/// Something that the platform keeps on this device, for calls from any thread. Only the owner can read it, and no logout
/// wipes it.
/// </summary>
internal sealed class PrivateFile<T>(string name) where T : class
{
    private readonly Host _host = Host.Current;

    private Folder Folder => _host.Storage.Sub("platform");

    /// <summary>
    /// Null when there is none, or when it is damaged, which is told. Throws when it can't be opened just now: it may be whole,
    /// so nobody may replace it.
    /// </summary>
    public T? Read()
    {
        try
        {
            return Folder.Read(name) is { } file ? JsonSerializer.Deserialize(file, GameJson.Of<T>()) : null;
        }
        catch (JsonException error)
        {
            return CountAsMissing(error);
        }
    }

    /// <summary>For what can be had anew: null whatever is wrong with it.</summary>
    public T? TryRead()
    {
        try
        {
            return Read();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return CountAsMissing(error);
        }
    }

    public void Write(T content) => Folder.Write(name, JsonSerializer.SerializeToUtf8Bytes(content, GameJson.Of<T>()), isPrivate: true);

    /// <summary>For what nobody can go on without: as long as it can't be written, the player hears of it and tries again.</summary>
    public async Task Keep(T content)
    {
        while (true)
        {
            try
            {
                Write(content);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                _host.Post(() => _host.Log.Error(null, $"{Folder.Find(name)} can't be written: {error.Message}"));
                if (!await Turn.Ask<bool>(answer => AppDirector.ShowNews(PBExtension.NotKept, () => answer(true))).ConfigureAwait(false)) throw;
            }
        }
    }

    public void Delete() => Folder.Delete(name);

    private T? CountAsMissing(Exception error)
    {
        _host.Post(() => _host.Log.Error(null, $"{Folder.Find(name)} can't be read and counts as missing: {error.Message}"));
        return null;
    }
}
