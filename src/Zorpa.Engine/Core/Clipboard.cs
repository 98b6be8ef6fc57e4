namespace Zorpa.Engine;

/// <summary>Text that players take from one program to another. Without a window it stays within the game.</summary>
public sealed class Clipboard
{
    private string _text = "";
    private Func<string>? _read;
    private Action<string>? _write;

    public string Text
    {
        get => _read?.Invoke() ?? _text;
        set
        {
            _text = value;
            _write?.Invoke(value);
        }
    }

    /// <summary>From here on it is the system's own.</summary>
    internal void Connect(Func<string> read, Action<string> write) => (_read, _write) = (read, write);
}
