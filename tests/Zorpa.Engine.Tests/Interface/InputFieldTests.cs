/*
 * Checks what a text field makes of typed letters, editing keys, pasted text and an input method,
 * and when typing ends. The field has to be edited first, by a tap or by Edit; from then on the
 * host's keyboard calls reach it. Value is what counts, Words is what is seen, and _ended collects
 * the value each time typing ends.
 */
using System.Numerics;
using static Zorpa.Engine.EditingKey;

namespace Zorpa.Engine.Tests;

public sealed class InputFieldTests : InterfaceTestHost
{
    private readonly InputField _field;
    private readonly List<string> _ended = [];

    public InputFieldTests()
    {
        _field = TestField.New(Canvas.Object);
        _field.Ended += () => _ended.Add(_field.Value);
    }

    /// <summary>
    /// Left in "Minna" twice puts the caret before "na", so Backspace takes the second to last n.
    /// Left at the start and Right at the end do nothing. With the whole selected, typing replaces
    /// it and Left goes to its start. The last case removes an accented letter and an emoji of
    /// several characters with one Backspace each.
    /// </summary>
    [Theory]
    [InlineData("Minna", new[] { Left, Left, Backspace }, "", "Mina")]
    [InlineData("xina", new[] { Home, Left, Delete }, "M", "Mina")]
    [InlineData("Min", new[] { Home, Right, End, Right }, "a", "Mina")]
    [InlineData("Theo", new[] { SelectAll }, "Mina", "Mina")]
    [InlineData("Theo", new[] { SelectAll, Delete, Backspace }, "", "")]
    [InlineData("Mina", new[] { SelectAll, Paste }, "", "Mina")] // There is nothing to paste.
    [InlineData("ina", new[] { SelectAll, Left }, "M", "Mina")]
    [InlineData("👩‍🚀é!", new[] { Left, Backspace, Backspace }, "", "!")]
    public void Keys_change_what_is_typed_letter_by_letter(string typed, EditingKey[] keys, string more, string expected)
    {
        // No field is edited yet, so this must not turn up in the value.
        Host.Type("nobody listens yet");
        Host.Tap(_field.Object);
        Host.Type(typed);
        Host.Press(keys);
        Host.Type(more);
        Assert.Equal(expected, _field.Value);
    }

    [Theory]
    [InlineData("", "Min\r\na and Theo", "Mina ")]
    [InlineData("Theo", "Mina", "TMheo")]
    [InlineData("Theos", "Mina", "Theos")]
    [InlineData("ที่นี่ก", "่า", "ที่นี่ก่า")] // A mark joins its letter and takes no room.
    public void What_is_pasted_is_one_line_and_ends_at_the_limit(string before, string pasted, string expected)
    {
        // The limit counts letters as they are seen: the Thai text has seven characters but three
        // letters, so there is still room. "Theo" has room for one more, so just the M of "Mina"
        // goes in after the T, and "Theos" is full.
        _field.Limit = 5;
        _field.Value = before;
        _field.Edit();
        Host.Clipboard.Text = pasted;
        if (before == "Theo") Host.Press(Home, Right);
        Host.Press(Paste);
        Assert.Equal(expected, _field.Value);
    }

    [Fact]
    public void Tags_are_letters_like_all_others()
    {
        _field.Value = "<color=red>\\n";
        // The tag has 11 characters, the backslash and the n follow, so the last one has index 12.
        // Read as markup or as a line break, they would not count like this.
        Assert.Equal(12, _field.Words.Layout.Glyphs[^1].Letter);
    }

    [Fact]
    public void What_an_input_method_composes_is_seen_and_counts_when_it_is_settled_or_left()
    {
        _field.Value = "はい";
        _field.Edit();
        Host.Press(Left);
        Host.Keyboard.Compose("みな", 0..1);
        // While something is composed, these keys belong to the input method. The field neither
        // deletes nor ends, and its value stays without the composed letters, which are merely
        // shown at the caret.
        Host.Press(Backspace, Enter);
        Assert.Equal(("はい", "はみない", true), (_field.Value, _field.Words.Value, _field.Underline.Object.IsActive));

        Host.Type("皆");
        Assert.Equal(("は皆い", "は皆い", false), (_field.Value, _field.Words.Value, _field.Underline.Object.IsActive));

        Host.Keyboard.Compose("さ", 1..1);
        Host.Step();
        // A tap beside the field leaves it in the middle of composing. What was composed is kept
        // and is part of the value told at the end.
        Host.Tap(Vector2.One);
        Assert.Equal(["は皆さい"], _ended);
    }

    [Fact]
    public void Only_the_first_press_of_the_back_key_ends_typing_and_only_the_second_reaches_the_game()
    {
        var pressed = 0;
        _field.Edit();
        Host.Type("Mina");
        for (var press = 0; press < 2; press++)
        {
            Host.Touches.HoldBack(true);
            Host.Step();
            // In the first round the press is used up by the field, so the game does not see it.
            // The back key is let go in between, as holding it on would be one press.
            if (Host.Touches.IsBackDown) pressed++;
            Host.Touches.HoldBack(false);
            Host.Step();
        }
        Assert.Equal((1, false), (pressed, _field.IsEdited));
        Assert.Equal(["Mina"], _ended);
    }

    [Fact]
    public void Whatever_ends_typing_tells_it_once_and_nothing_is_typed_afterwards()
    {
        var other = TestField.New(Canvas.Object);
        other.Transform.LocalPosition = new Vector3(0, 300, 0);
        // Going inactive comes last, because the field could not be tapped again afterwards. The x
        // typed after each end shows up once, in the other field, since the tap that ended the
        // first one began typing there.
        Action[] ends = [() => Host.Press(Enter), () => Host.Tap(other.Object), () => _field.Object.IsActive = false];
        foreach (var end in ends)
        {
            Host.Tap(_field.Object);
            Assert.True(_field.IsEdited);
            end();
            Host.Type("x");
        }
        Assert.Equal(["", "", ""], _ended);
        Assert.Equal("x", other.Value);
    }
}
