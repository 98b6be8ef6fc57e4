using System.Text.Json;

namespace Zorpa;

/// <summary>Small records as the bytes of a file.</summary>
public static class ObjectSerializationExtension
{
    /// <summary>A file with a part missing is a damaged file.</summary>
    private static readonly JsonSerializerOptions Strict = new()
    {
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        TypeInfoResolver = GameJson.Default,
    };

    public static byte[]? SerializeToByteArray(this object? thing) =>
        thing is null ? null : JsonSerializer.SerializeToUtf8Bytes(thing, Strict.GetTypeInfo(thing.GetType()));

    /// <summary>Bytes that hold no T are a <see cref="JsonException"/>.</summary>
    public static T? Deserialize<T>(this byte[]? bytes) where T : class =>
        bytes is null ? null : JsonSerializer.Deserialize(bytes, Strict.Of<T>()) ?? throw new JsonException("Nothing is recorded.");
}
