namespace Zorpa.Sdk;

/// <summary>What a device can say about itself when it registers.</summary>
public sealed class DeviceTokenExtra : Record<DeviceTokenExtra>
{
    public const int TEXT_SIZE = 5;
    public const int VALUE_SIZE = 5;

    private readonly StringList _texts = [];
    private readonly IntList _values = [];

    public DeviceTokenExtra() { }

    public DeviceTokenExtra(DeviceTokenExtra other) => CopyData(other);

    /// <summary>Says nothing.</summary>
    public static DeviceTokenExtra Null => new();

    public bool isNull() => _texts.Count == 0 && _values.Count == 0;

    public StringList texts() => _texts;
    public IntList values() => _values;

    /// <summary>False when there is no room for another one.</summary>
    public bool setText(string text) => Add(_texts, text, TEXT_SIZE);

    /// <inheritdoc cref="setText"/>
    public bool setValue(int value) => Add(_values, value, VALUE_SIZE);

    private static bool Add<T>(List<T> list, T item, int size)
    {
        if (list.Count >= size) return false;
        list.Add(item);
        return true;
    }
}
