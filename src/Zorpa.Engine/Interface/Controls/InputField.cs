namespace Zorpa.Engine;

/// <summary>
/// A line that the player types. A tap begins that, and the enter key, the back key or a tap elsewhere ends it.
/// </summary>
public sealed class InputField : Component, IReleased, IFocused
{
    /// <summary>Seconds from one appearance of the caret to the next.</summary>
    private const double BlinkTime = 1;

    private readonly TypedLine _typed = new();
    private double _changedAt;

    /// <summary>Told when the player is done with it, whether he has changed anything or not.</summary>
    public event Action? Ended;

    /// <summary>What has been typed. It is shown in one line, letter by letter as it is.</summary>
    [Authored] public Text Words { get; set; } = null!;

    /// <summary>
    /// Holds the words and what marks places in them: their left ends are one. It moves within the rectangle right above
    /// it, so that the caret is always seen.
    /// </summary>
    [Authored] public Area Line { get; set; } = null!;

    [Authored] public Area Caret { get; set; } = null!;

    /// <summary>Marks what the next letter replaces.</summary>
    [Authored] public Area Selection { get; set; } = null!;

    /// <summary>Marks what an input method is still working on.</summary>
    [Authored] public Area Underline { get; set; } = null!;

    /// <summary>Seen while nothing is typed.</summary>
    [Authored] public SceneObject? Hint { get; set; }

    /// <summary>Seen while the player types here.</summary>
    [Authored] public SceneObject? Frame { get; set; }

    /// <summary>The most letters that it takes.</summary>
    [Authored] public int Limit { get => _typed.Limit; set => _typed.Limit = value; }

    /// <summary>Shows a dot for each letter: for what nobody is to read.</summary>
    [Authored] public bool IsMasked { get; set; }

    [Authored]
    public string Value
    {
        get => _typed.Text;
        set
        {
            _typed.Text = value;
            Show();
        }
    }

    public bool IsEdited => Host.Touches.Focus == this;

    /// <summary>Does what a tap does.</summary>
    public void Edit()
    {
        if (!IsRunning) return;
        Host.Touches.Focus = this;
        Show();
    }

    public void End()
    {
        if (IsEdited) Host.Touches.Focus = null;
    }

    public void OnReleased(Touch touch)
    {
        if (!touch.IsInside) return;
        var x = Words.Transform.ToLocal(touch.World).X;
        if (!_typed.IsComposing) _typed.MoveToNearest(place => MathF.Abs(Words.Layout.EdgeOf(place) - x));
        Edit();
    }

    void IFocused.OnFocusLost()
    {
        _typed.Settle();
        Show();
        Host.Log.Tell(this, Ended);
    }

    internal void Type(string text)
    {
        _typed.Type(text);
        Show();
    }

    internal void Compose(string text, Range clause)
    {
        _typed.Compose(text, clause);
        Show();
    }

    internal void Press(EditingKey key)
    {
        // The input method has the keys until it is done.
        if (_typed.IsComposing) return;
        if (key == EditingKey.Enter) End();
        else if (key == EditingKey.Paste) _typed.Type(Host.Clipboard.Text);
        else _typed.Press(key);
        Show();
    }

    protected override void OnCreated()
    {
        TouchArea.Cover(Object);
        Words.IsPlain = true;
    }

    protected override void OnEnabled() => Show();

    protected override void OnLateUpdate()
    {
        if (IsEdited) Caret.Object.IsActive = (Host.Clock.RealTime - _changedAt) % BlinkTime < BlinkTime / 2;
    }

    protected override void OnDisabled() => End();

    private void Show()
    {
        if (!IsRunning) return;
        _changedAt = Host.Clock.RealTime;
        Words.Value = IsMasked ? new string('•', _typed.Shown.Length) : _typed.Shown;
        if (Hint.Exists()) Hint.IsActive = _typed.Shown == "";
        if (Frame.Exists()) Frame.IsActive = IsEdited;
        Caret.Object.IsActive = IsEdited;
        Mark(Selection, _typed.Selected);
        Mark(Underline, _typed.Composed);
        Scroll(PlaceOf(_typed.ShownCaret));
    }

    private void Mark(Area mark, (int Start, int End) part)
    {
        mark.Object.IsActive = IsEdited && part.End > part.Start;
        mark.Place(0, PlaceOf(part.Start), PlaceOf(part.End) - PlaceOf(part.Start));
    }

    /// <summary>Moves the line no further than the caret needs.</summary>
    private void Scroll(float caret)
    {
        Caret.Place(0, caret - Caret.Size.X / 2, Caret.Size.X);
        var room = Line.Size.X;
        var hidden = Math.Clamp(-Line.AnchoredPosition.X, caret - room, caret);
        hidden = Math.Clamp(hidden, 0, Math.Max(0, PlaceOf(_typed.Shown.Length) - room));
        Line.AnchoredPosition = Line.AnchoredPosition with { X = IsEdited ? -hidden : 0 };
    }

    /// <summary>How far from the left end of the line a letter begins.</summary>
    private float PlaceOf(int letter) => Words.Layout.EdgeOf(letter) - Words.Layout.EdgeOf(0);
}
