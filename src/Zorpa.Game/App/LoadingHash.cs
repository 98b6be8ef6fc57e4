namespace Zorpa;

/// <summary>Options of a cover, by name.</summary>
public sealed class LoadingHash : Dictionary<string, object?>
{
    /// <summary>A <see cref="PrepareUIState"/>: the screen to open at home.</summary>
    public const string LOADING_TABLE_KEY_OPEN_UI = "openUI";

    public const string LOADING_TABLE_KEY_OPTION_EVENT_NO = "openUIEventNo";
    public const string LOADING_TABLE_KEY_OPTION_ITEM_ID = "openUIItemId";
    public const string LOADING_TABLE_KEY_OPTION_ITEM_COUNT = "openUIItemCount";

    public LoadingHash() { }

    public LoadingHash(int capacity) : base(capacity) { }

    public bool HasKey(string key) => ContainsKey(key);

    public object? GetValue(string key) => this.GetValueOrDefault(key);

    /// <summary>The empty value of T where the key is absent or holds something else.</summary>
    public T? GetValue<T>(string key) => GetValue(key) is T value ? value : default;
}
