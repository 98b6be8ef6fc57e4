/*
 * Holds settings of every type as text in one dictionary. The constructor fills it from a JSON
 * file in the host's storage, and the typed getters parse the text at each call, giving the
 * caller's own value when that fails. Set and Remove change the dictionary and mark it; Save
 * writes the whole of it, and does nothing without a mark.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.Engine;

/// <summary>
/// Small values by key that outlive the program. They are written at the end of a step in which one changed.
/// </summary>
public sealed class Preferences
{
    private const string FileName = "preferences.json";

    private readonly Host _host;
    private readonly Dictionary<string, string> _values;
    private bool _isChanged;

    internal Preferences(Host host)
    {
        _host = host;
        // Needs _host to be set already: Load reads from its storage and writes to its log.
        _values = Load();
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string Text(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);

    /// <summary>
    /// Text that is no whole number counts like a missing key: with "1.5" stored, Number gives
    /// otherwise, while Decimal gives 1.5.
    /// </summary>
    public int Number(string key, int otherwise = 0) =>
        _values.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float Decimal(string key, float otherwise = 0) =>
        _values.TryGetValue(key, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out var old) && old == value) return;
        _values[key] = value;
        _isChanged = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Remove(string key) => _isChanged |= _values.Remove(key);

    public void Clear(Func<string, bool> stays)
    {
        // Removing while walking the keys is allowed: Dictionary.Remove leaves a running
        // enumerator valid, whereas adding a key would break it.
        foreach (var key in _values.Keys)
            if (!stays(key)) Remove(key);
    }

    /// <summary>Writes now, for those who can't wait for the end of the step.</summary>
    public void Save()
    {
        if (!_isChanged) return;
        _isChanged = false;
        try
        {
            _host.Storage.Write(FileName, JsonSerializer.SerializeToUtf8Bytes(_values, PreferencesJson.Default.DictionaryStringString));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _host.Log.Error(null, $"Preferences can't be saved: {error.Message}");
        }
    }

    /// <summary>People may have edited the file, or a disk damaged it: whatever can still be read counts.</summary>
    private Dictionary<string, string> Load()
    {
        // Read fills this in place, so entries read before an error stay: a file that breaks off
        // in its fourth entry still yields three.
        var values = new Dictionary<string, string>();
        try
        {
            if (_host.Storage.Read(FileName) is { } file) Read(file, values);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            _host.Log.Error(null, $"{_host.Storage.Find(FileName)} is damaged, so some settings start anew: {error.Message}");
        }
        return values;
    }

    private static void Read(byte[] file, Dictionary<string, string> values)
    {
        // Some editors write a mark at the beginning, or two bytes for each letter.
        using var text = new StreamReader(new MemoryStream(file));
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(text.ReadToEnd()));
        var key = "";
        while (reader.Read())
        {
            // Depth 1 is directly inside the outermost object; what nested objects and arrays hold
            // lies deeper and is skipped.
            if (reader.CurrentDepth != 1) continue;
            // A name is remembered until its value comes. True, false and null match no branch and
            // leave no entry; a number keeps its digits as written, 1.50 as "1.50".
            if (reader.TokenType == JsonTokenType.PropertyName) key = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.String) values[key] = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.Number) values[key] = Encoding.UTF8.GetString(reader.ValueSpan);
        }
    }
}

[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class PreferencesJson : JsonSerializerContext;
