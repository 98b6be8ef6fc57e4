using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa;

/// <summary>Writes enumerations as numbers, also as the keys of dictionaries, and reads numbers and names.</summary>
internal sealed class EnumConverter : JsonConverter<Enum>
{
    public override bool CanConvert(Type type) => type.IsEnum;

    // Without a text of its own, the error tells the type and the path to the value.
    public override Enum Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.Number when reader.TryGetInt32(out var number) => (Enum)Enum.ToObject(type, number),
        JsonTokenType.String => Parse(type, reader.GetString()),
        _ => throw new JsonException(),
    };

    public override Enum ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        Parse(type, reader.GetString());

    public override void Write(Utf8JsonWriter writer, Enum value, JsonSerializerOptions options) =>
        writer.WriteNumberValue(Convert.ToInt32(value));

    public override void WriteAsPropertyName(Utf8JsonWriter writer, Enum value, JsonSerializerOptions options) =>
        writer.WritePropertyName(value.ToString("D"));

    private static Enum Parse(Type type, string? text) =>
        Enum.TryParse(type, text, ignoreCase: true, out var named) ? (Enum)named : throw new JsonException();
}
