using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Zorpa;

/// <summary>
/// Everything that is exchanged with the game server. The schemas' classes join through their partial halves and bring
/// their own writing and reading, which is reached through the library's interface.
/// </summary>
public abstract class Message : IMessage
{
    // What a message without a schema says and understands: nothing. Hidden, so that the schemas' members take their place.
    MessageDescriptor IMessage.Descriptor => null!;

    void IMessage.MergeFrom(CodedInputStream input) { }

    void IMessage.WriteTo(CodedOutputStream output) { }

    int IMessage.CalculateSize() => 0;

    /// <summary>A message from the bytes of a reply; broken ones are an <see cref="InvalidProtocolBufferException"/>.</summary>
    public static T Create<T>(byte[] bytes) where T : Message, new()
    {
        var message = new T();
        message.MergeFrom(bytes);
        return message;
    }

    /// <summary>A message from its stored JSON form, which may lie in a member "result"; null for no text.</summary>
    public static T? Create<T>(string? json) where T : Message, new() =>
        string.IsNullOrEmpty(json) ? null : ObjectMapper.Read<T>(ObjectMapper.Unwrap(json, "result"));

    /// <summary>Keeps a copy on the device under a name; most messages don't.</summary>
    public virtual void Save(string uri) { }

    /// <summary>The body of a request.</summary>
    public virtual byte[] ToByte() => this.ToByteArray();

    public override string ToString() => ObjectMapper.Write(this);
}
