/*
 * Checks that a type read from an empty JSON object serializes just like a newly constructed one.
 * Reflection collects the types from the generic properties of Zorpa.GameJson, so a type
 * registered there is tested without being named here.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Zorpa.Tests;

public sealed class GameJsonTests
{
    /// <summary>Files of older games lack what has come since.</summary>
    [Fact]
    public void What_a_file_leaves_out_is_as_in_something_new()
    {
        var json = typeof(Util).Assembly.GetType("Zorpa.GameJson", throwOnError: true)!;
        var context = (JsonSerializerContext)json.GetProperty("Default")!.GetValue(null)!;
        var kinds = json.GetProperties().Select(property => property.PropertyType).Where(type => type.IsGenericType)
            .Select(type => context.GetTypeInfo(type.GetGenericArguments()[0])!).Where(CanLeaveOutAll).ToList();
        // Assert.All passes on an empty list, so one known type has to be found first.
        Assert.Contains(kinds, kind => kind.Type == typeof(Refill));
        Assert.All(kinds, kind => Assert.Equal(
            JsonSerializer.Serialize(Activator.CreateInstance(kind.Type), kind),
            JsonSerializer.Serialize(JsonSerializer.Deserialize("{}", kind), kind)));
    }

    /// <summary>
    /// A required property would make reading "{}" throw, and CreateInstance needs the public
    /// parameterless constructor.
    /// </summary>
    private static bool CanLeaveOutAll(JsonTypeInfo kind) =>
        kind.Type.Assembly == typeof(Util).Assembly && kind.Type.GetConstructor([]) is not null && !kind.Properties.Any(one => one.IsRequired);
}
