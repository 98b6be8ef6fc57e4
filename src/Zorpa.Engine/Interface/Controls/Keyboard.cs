namespace Zorpa.Engine;

/// <summary>What is typed. The window reports it; the next step hands it to the field that the player is busy with.</summary>
public sealed class Keyboard
{
    private readonly Touches _touches;
    private readonly Queue<Action<InputField>> _reports = [];

    internal Keyboard(Touches touches) => _touches = touches;

    /// <summary>Null while nobody types; a device without keys of its own then shows none on its screen.</summary>
    public InputField? Field => _touches.Focus as InputField;

    public void Type(string text) => _reports.Enqueue(field => field.Type(text));

    /// <summary>Shows what an input method makes of the keys so far, until it types the result or composes nothing.</summary>
    /// <param name="clause">The part that the next key changes, or the place of the caret.</param>
    public void Compose(string text, Range clause) => _reports.Enqueue(field => field.Compose(text, clause));

    public void Press(EditingKey key) => _reports.Enqueue(field => field.Press(key));

    internal void Step()
    {
        while (_reports.TryDequeue(out var report))
            if (Field is { } field) report(field);
    }
}
