namespace Zorpa.Engine;

/// <summary>What players take from one program to another. Without a window it stays within the game.</summary>
public sealed class Clipboard
{
    private string _text = "";
    private Func<string>? _read;
    private Action<string, byte[]>? _write;

    public string Text
    {
        get => _read?.Invoke() ?? _text;
        set => Put(value, []);
    }

    /// <summary>The picture that the game has put there, as PNG. Empty for none.</summary>
    public byte[] Picture { get; private set; } = [];

    /// <summary>Programs that take no pictures get the text.</summary>
    public void Put(string text, byte[] png)
    {
        (_text, Picture) = (text, png);
        _write?.Invoke(text, png);
    }

    /// <summary>From here on it is the system's own.</summary>
    internal void Connect(Func<string> read, Action<string, byte[]> write) => (_read, _write) = (read, write);
}
