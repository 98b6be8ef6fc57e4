namespace Zorpa.Engine;

/// <summary>What keys do to a text, whichever they are on a device.</summary>
public enum EditingKey
{
    Left,
    Right,
    Home,
    End,

    /// <summary>Takes away what is before the caret.</summary>
    Backspace,

    /// <summary>Takes away what is behind it.</summary>
    Delete,

    SelectAll,
    Paste,

    /// <summary>The text is as it should be.</summary>
    Enter,
}
