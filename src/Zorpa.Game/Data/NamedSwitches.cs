using System.Runtime.CompilerServices;

namespace Zorpa;

/// <summary>Yes-or-no values that screens reach by their names.</summary>
internal abstract class NamedSwitches(params (string Name, bool Value)[] defaults)
{
    private readonly Dictionary<string, bool> _values = defaults.ToDictionary(item => item.Name, item => item.Value);

    public IEnumerable<string> Names => defaults.Select(item => item.Name);

    /// <summary>False for a name that is no switch.</summary>
    public bool Get([CallerMemberName] string name = "") => _values.GetValueOrDefault(name);

    /// <summary>Nothing for a name that is no switch.</summary>
    public void Set(bool value, [CallerMemberName] string name = "")
    {
        if (_values.ContainsKey(name)) _values[name] = value;
    }
}
