using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Zorpa;

/// <summary>
/// The JSON form of objects in files and tables: members named like the properties, enumerations as numbers. Reading
/// takes names in any letter case, those of enumerations too, skips what it doesn't know and fills lists that can't be
/// replaced.
/// </summary>
public static class ObjectMapper
{
    private static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new EnumConverter() },
        TypeInfoResolver = new KnownTypes(),
    };

    /// <summary>Knows what else is written and read in this form, besides messages.</summary>
    public static IJsonTypeInfoResolver? More { get; set; }

    public static string Write(object value) => JsonSerializer.Serialize(value, Options.GetTypeInfo(value.GetType()));

    /// <summary>An object from its text. Whatever is wrong with the text is a <see cref="JsonException"/>.</summary>
    public static T? Read<T>(string json)
    {
        try
        {
            return JsonSerializer.Deserialize(json, Options.Of<T>());
        }
        catch (Exception refusal) when (refusal is ArgumentException or InvalidOperationException)
        {
            // A property that takes no null.
            throw new JsonException($"{typeof(T).Name}: {refusal.Message}", refusal);
        }
    }

    /// <summary>The value of a member where an object has it, else the whole text.</summary>
    internal static string Unwrap(string json, string member)
    {
        using var document = JsonDocument.Parse(json);
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("A message is a JSON object.");
        return document.RootElement.TryGetProperty(member, out var inner) ? inner.GetRawText() : json;
    }

    private sealed class KnownTypes : IJsonTypeInfoResolver
    {
        public JsonTypeInfo? GetTypeInfo(Type type, JsonSerializerOptions options) =>
            ((IJsonTypeInfoResolver)MessageJson.Default).GetTypeInfo(type, options) ?? More?.GetTypeInfo(type, options);
    }
}
