using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Zorpa;

public static class JsonForm
{
    /// <summary>How a T looks in this form, as it was worked out while compiling.</summary>
    public static JsonTypeInfo<T> Of<T>(this JsonSerializerOptions form) => (JsonTypeInfo<T>)form.GetTypeInfo(typeof(T));
}
