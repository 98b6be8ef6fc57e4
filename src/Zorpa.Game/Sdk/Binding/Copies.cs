using System.Collections;

namespace Zorpa.Sdk;

/// <summary>Copies and compares records, lists and maps with all that is in them.</summary>
internal static class Copies
{
    public static T Of<T>(T value) => (T)Copy(value)!;

    public static bool AreEqual(object? one, object? other) => (one, other) switch
    {
        (IDictionary map, IDictionary others) =>
            map.Count == others.Count && map.Keys.Cast<object>().All(key => others.Contains(key) && AreEqual(map[key], others[key])),
        (IList list, IList others) => list.Count == others.Count && Enumerable.Range(0, list.Count).All(i => AreEqual(list[i], others[i])),
        _ => Equals(one, other),
    };

    private static object? Copy(object? value)
    {
        switch (value)
        {
            case IRecord record:
                return record.Copy();
            case Array array:
                return array.Clone();
            case IDictionary map:
                var copy = (IDictionary)Activator.CreateInstance(map.GetType())!;
                foreach (DictionaryEntry entry in map) copy.Add(entry.Key, Copy(entry.Value));
                return copy;
            case IList list:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list) items.Add(Copy(item));
                return items;
            default:
                return value;
        }
    }
}
