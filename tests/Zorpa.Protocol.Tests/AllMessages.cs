/*
 * Builds a filled sample of each top-level message in the protocol assembly by reflection, so that
 * tests cover a new schema without being told of it. Types collects the descriptors by full name,
 * Names offers those names as theory data, and Filled sets the fields of one message with what
 * Value gives for their type.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Zorpa.Tests;

/// <summary>Every message of every schema, with something in every field.</summary>
public static class AllMessages
{
    public static TheoryData<string> Names =>
        [.. Types.Keys.Order(StringComparer.Ordinal)];

    /// <summary>
    /// Generated code has one class per schema file whose name ends in Reflection, with the file's
    /// descriptor in a static property.
    /// </summary>
    private static Dictionary<string, MessageDescriptor> Types { get; } = typeof(Message).Assembly.GetTypes()
        .Where(type => type.Name.EndsWith("Reflection", StringComparison.Ordinal))
        .Select(type => (FileDescriptor)type.GetProperty("Descriptor")!.GetValue(null)!)
        .SelectMany(file => file.MessageTypes)
        .ToDictionary(type => type.FullName);

    public static Message Filled(string name) => (Message)Filled(Types[name]);

    private static IMessage Filled(MessageDescriptor type)
    {
        var message = type.Parser.ParseFrom([]);
        foreach (var field in type.Fields.InDeclarationOrder())
        {
            if (field.IsRepeated)
            {
                // The accessor returns the message's own list, so adding to it fills the message.
                var list = (IList)field.Accessor.GetValue(message);
                list.Add(Value(field));
                list.Add(Value(field));
            }
            else
            {
                field.Accessor.SetValue(message, Value(field));
            }
        }
        return message;
    }

    /// <summary>
    /// Most values come from the field number, so that mixed-up fields show: field 3 gets -3 as
    /// Int32 and 3.1 as Double. Message fields recurse through Filled, which ends only if no
    /// message contains itself. A field type not listed here throws, so it can't slip by untested.
    /// </summary>
    private static object Value(FieldDescriptor field) => field.FieldType switch
    {
        FieldType.Int32 => -field.FieldNumber,
        FieldType.Int64 => long.MaxValue - field.FieldNumber,
        FieldType.Bool => true,
        FieldType.Double => field.FieldNumber + 0.1,
        FieldType.String => $"ห้อง \"{field.Name}\"",
        // A number that this version has no name for.
        FieldType.Enum => Enum.ToObject(field.EnumType.ClrType, 1000 + field.FieldNumber),
        FieldType.Message => Filled(field.MessageType),
        var other => throw new NotSupportedException($"{field.FullName} is {other}, which no schema used before."),
    };
}
