namespace Zorpa;

/// <summary>Options of a cover, by name.</summary>
public sealed class LoadingHash : OptionTable
{
    /// <summary>A <see cref="PrepareUIState"/>: the screen to open at home.</summary>
    public const string LOADING_TABLE_KEY_OPEN_UI = "openUI";

    public const string LOADING_TABLE_KEY_OPTION_EVENT_NO = "openUIEventNo";
    public const string LOADING_TABLE_KEY_OPTION_ITEM_ID = "openUIItemId";
    public const string LOADING_TABLE_KEY_OPTION_ITEM_COUNT = "openUIItemCount";

    public LoadingHash() { }

    public LoadingHash(int capacity) : base(capacity) { }
}
