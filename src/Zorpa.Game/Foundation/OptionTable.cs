namespace Zorpa;

/// <summary>Options by name, of any type.</summary>
public abstract class OptionTable : Dictionary<string, object?>
{
    protected OptionTable() { }

    protected OptionTable(int capacity) : base(capacity) { }

    /// <summary>From keys and values by turns; null when one is left over.</summary>
    public static T? From<T>(object?[] keysAndValues) where T : OptionTable, new()
    {
        if (keysAndValues.Length % 2 != 0)
        {
            Host.Current.Log.Warning(null, "Tween Error: Hash requires an even number of arguments!");
            return null;
        }
        var table = new T();
        for (var i = 0; i < keysAndValues.Length; i += 2) table.Add((string)keysAndValues[i]!, keysAndValues[i + 1]);
        return table;
    }

    public bool HasKey(string key) => ContainsKey(key);

    public object? GetValue(string key) => this.GetValueOrDefault(key);

    /// <summary>The empty value of T where the key is absent or holds something else.</summary>
    public T? GetValue<T>(string key) => GetValue(key) is T value ? value : default;
}
