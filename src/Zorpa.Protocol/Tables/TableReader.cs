using System.Text.Json;

namespace Zorpa;

/// <summary>
/// Reads the text of a table: an array with an object for each row. Columns that nobody knows are skipped and missing ones
/// stay empty, but a value of the wrong type is an error: who reads on without it sells things for nothing.
/// </summary>
public static class TableReader
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true, TypeInfoResolver = MessageJson.Default };

    /// <summary>Hands over row after row. What <paramref name="take"/> can't use it tells by a <see cref="ColumnException"/>.</summary>
    public static void Read<T>(string table, string? json, Action<T> take) where T : BaseToken
    {
        using var document = Parse(table, json);
        if (document.RootElement.ValueKind != JsonValueKind.Array) throw new TableException($"Table {table} must be an array of rows.");
        var number = 0;
        foreach (var row in document.RootElement.EnumerateArray())
        {
            number++;
            try
            {
                take(ToToken<T>(row));
            }
            catch (ColumnException error)
            {
                throw new TableException($"Table {table}, row {number}, column {error.Column}: {error.Message}", error);
            }
        }
    }

    private static JsonDocument Parse(string table, string? json)
    {
        try
        {
            return JsonDocument.Parse(json ?? throw new TableException($"There is no table {table}."));
        }
        catch (JsonException error)
        {
            throw new TableException($"Table {table} is no JSON: {error.Message}", error);
        }
    }

    private static T ToToken<T>(JsonElement row)
    {
        if (row.ValueKind != JsonValueKind.Object) throw new ColumnException("?", $"a row must be an object, not {row.GetRawText()}");
        try
        {
            return row.Deserialize(Options.Of<T>())!;
        }
        catch (JsonException error)
        {
            var column = error.Path!.Split('.')[1];
            throw new ColumnException(column, $"{row.GetProperty(column).GetRawText()} is no {KindOf(typeof(T).GetField(column)!.FieldType)}");
        }
    }

    private static string KindOf(Type type) => type == typeof(int) ? "whole number" : type == typeof(bool) ? "true or false" : "text";
}
