/*
 * Reads dictionary entries that have to exist, as they are or converted to whole numbers, and
 * throws a KeyNotFoundException with the key otherwise.
 */
using System.Globalization;

namespace Zorpa;

/// <summary>For values that must be there: a missing key is an error that names it.</summary>
public static class DictionaryHelper
{
    public static TValue GetValueFromDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        map.TryGetValue(key, out var value) ? value : throw new KeyNotFoundException($"Cannot find K-V. Key: {key}");

    /// <summary>
    /// Convert takes numbers and texts alike: "42" gives 42, 2.5 rounds to the even 2, and null
    /// gives 0. Values beyond int throw an OverflowException.
    /// </summary>
    public static int GetIntValueFromDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        map.TryGetValue(key, out var value)
            ? Convert.ToInt32(value, CultureInfo.InvariantCulture)
            : throw new KeyNotFoundException($"invalid dictionary key: {key}");

    public static long GetLongValueFromDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        Convert.ToInt64(GetValueFromDictionary(map, key), CultureInfo.InvariantCulture);
}
