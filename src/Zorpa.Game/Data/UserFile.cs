using System.Text.Json;

namespace Zorpa;

/// <summary>A file of one player in the program's own folder.</summary>
/// <param name="userId">As the server tells it; signs that could lead to another folder are written in another way.</param>
internal sealed class UserFile(string userId, string ending)
{
    private readonly string _name = Uri.EscapeDataString(userId) + ending;

    public bool Exists => Folder.Has(_name);

    private static Folder Folder => Host.Current.Storage;

    /// <summary>Null when there is none, or when it is damaged, which is told.</summary>
    public T? Read<T>() where T : class
    {
        try
        {
            return Folder.Read(_name).Deserialize<T>();
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"{_name} can't be read", error.Message);
            return null;
        }
    }

    public void Write(object content) => Folder.Write(_name, content.SerializeToByteArray());

    public void Delete() => Folder.Delete(_name);
}
