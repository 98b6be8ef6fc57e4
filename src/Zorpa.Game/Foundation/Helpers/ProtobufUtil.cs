using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Zorpa;

/// <summary>Shows what is in an object, for people who look for a fault.</summary>
[RequiresDynamicCode("It shows objects of all kinds, but not in a published program.")]
public static class ProtobufUtil
{
    private static readonly JsonSerializerOptions Form = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        // What comes again is only named, so that circles end.
        ReferenceHandler = ReferenceHandler.Preserve,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutInherited } },
    };

    /// <summary>Indented JSON of what the object's own class declares.</summary>
    public static string DebugJson(object thing)
    {
        try
        {
            return JsonSerializer.Serialize(thing, Form);
        }
        catch (Exception error)
        {
            Host.Current.Log.Error(null, $"SerializeError\n{error}\n................\n{thing}");
            throw;
        }
    }

    /// <summary>The values alone.</summary>
    public static string DebugJson<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map) => DebugJson(map.Values.ToList());

    private static void LeaveOutInherited(JsonTypeInfo type)
    {
        foreach (var property in type.Properties.ToArray())
            if (property.AttributeProvider is MemberInfo member && member.DeclaringType != type.Type) type.Properties.Remove(property);
    }
}
