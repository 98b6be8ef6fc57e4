using Google.Protobuf;

namespace Zorpa;

/// <summary>
/// Everything that is exchanged with the game server. The schemas' classes join through their partial halves, so writing
/// and reading go through the library's own interface, which they implement.
/// </summary>
public abstract class Message
{
    /// <summary>A message from the bytes of a reply; what can't be read raises an error.</summary>
    public static T Create<T>(byte[] bytes) where T : Message, new()
    {
        var message = new T();
        (message as IMessage)?.MergeFrom(bytes);
        return message;
    }

    /// <summary>A message from its stored JSON form, which may lie in a member "result"; null for no text.</summary>
    public static T? Create<T>(string? json) where T : Message, new() =>
        string.IsNullOrEmpty(json) ? null : ObjectMapper.Read<T>(ObjectMapper.Unwrap(json, "result"));

    /// <summary>Keeps a copy on the device under a name; most messages don't.</summary>
    public virtual void Save(string uri) { }

    /// <summary>The body of a request.</summary>
    public virtual byte[] ToByte() => (this as IMessage)?.ToByteArray() ?? [];

    public override string ToString() => ObjectMapper.Write(this);
}
