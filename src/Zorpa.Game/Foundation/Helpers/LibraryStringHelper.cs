using System.Text;

namespace Zorpa;

/// <summary>Texts as files and services of others want them.</summary>
public static class LibraryStringHelper
{
    public static string ByteArrayToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public static byte[] StringToByteArray(string text) => Encoding.UTF8.GetBytes(text);

    /// <summary>Every number is followed by the separator, the last one too.</summary>
    public static string ConvertToString(IEnumerable<int> numbers, string separator = ", ") =>
        string.Concat(numbers.Select(n => n.ToStaticString() + separator));

    /// <summary>Whole numbers and texts; any other value leaves its place empty.</summary>
    public static string ConvertCSVArray(IEnumerable<object?> values, int count) =>
        string.Concat(values.Take(count).Select(value => (value is int or long or string ? value : "") + ","));

    public static string CoverQuotation(string text) => $"\"{text}\"";
}
