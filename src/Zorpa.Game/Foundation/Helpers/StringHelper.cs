using System.Globalization;

namespace Zorpa;

/// <summary>Texts of numbers and values, as labels need them step by step.</summary>
public static class StringHelper
{
    public const int STATIC_INT_MAX = 100;

    private static readonly string[] Numbers =
        [.. Enumerable.Range(0, STATIC_INT_MAX + 1).Select(n => n.ToString(CultureInfo.InvariantCulture))];

    private static readonly string[] ZeroFormattedNumbers = [.. Numbers.Take(10).Select(digit => "0" + digit)];

    /// <summary>Counters show the same small numbers again and again: those cost no new text.</summary>
    public static string ToStaticString(this int n) =>
        n is >= 0 and <= STATIC_INT_MAX ? Numbers[n] : n.ToString(CultureInfo.InvariantCulture);

    public static string ToStaticString(this long n) =>
        n is >= 0 and <= STATIC_INT_MAX ? Numbers[n] : n.ToString(CultureInfo.InvariantCulture);

    public static string Format(string format, params object?[] values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);

    public static string Combine(params object?[] values) => string.Concat(values);

    /// <summary>At least two digits.</summary>
    public static string ToZeroFormat(this int n) => n < 10 ? ZeroFormattedNumbers[n] : n.ToStaticString();

    public static string ToNumberCommaFormat(this long n) => n.ToString("n0", CultureInfo.InvariantCulture);

    public static bool ContainsIgnoreCase(this string text, string key) =>
        text.ToLowerInvariant().Contains(key.ToLowerInvariant(), StringComparison.Ordinal);

    public static string ToFirstUpper(this string text) => char.ToUpperInvariant(text[0]) + text[1..];
}
