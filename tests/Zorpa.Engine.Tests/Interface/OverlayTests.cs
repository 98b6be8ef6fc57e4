/*
 * Checks overlays whose controls are described by calls in Draw: each call gets a place and a
 * value and returns what the user made of it. Tool is such an overlay and keeps the results in its
 * properties, where the tests read or change them. A button over the whole display lies behind it
 * and counts the taps that get past the overlay. Places are measured from the upper left, as in
 * Draw, and At turns them into display coordinates.
 */
using System.Numerics;
using static Zorpa.Engine.EditingKey;

namespace Zorpa.Engine.Tests;

public sealed class OverlayTests : InterfaceTestHost
{
    private readonly Tool _tool;
    private int _clicksBehind;

    public OverlayTests()
    {
        var behind = NewArea("behind", new Vector2(640, 1136));
        behind.Object.Add<Button>().Clicked += () => _clicksBehind++;
        _tool = new SceneObject("tool").Add<Tool>();
        // The controls have to be drawn before a tap can meet them.
        Host.Step(2);
    }

    [Fact]
    public void Each_control_tells_once_what_was_done_to_it_and_shows_what_it_is_given()
    {
        Tap(60, 30);
        Tap(60, 80);
        Tap(60, 180);
        Tap(60, 300); // The third of the list that the tap before opened.
        Assert.Equal((1, true, 2), (_tool.Sent, _tool.IsOn, _tool.Picked));

        (_tool.IsOn, _tool.Picked) = (false, 1);
        // More steps must not count the old tap on Send again, and the values set by the test must
        // not be overwritten by what the controls showed before.
        Host.Step(3);
        Assert.Equal((1, false, 1), (_tool.Sent, _tool.IsOn, _tool.Picked));
        Assert.Equal(0, _clicksBehind);
        Tap(60, 700);
        Assert.Equal(1, _clicksBehind);
    }

    [Fact]
    public void A_field_belongs_to_whoever_types_there_and_then_shows_what_was_made_of_it()
    {
        Tap(60, 130);
        Host.Press(SelectAll);
        Host.Type("12x");
        // "12x" is no number, so Number stays at 7. The field still shows what is typed, although
        // Draw hands it "7", because it is being edited.
        Assert.Equal((7, "12x"), (_tool.Number, Field.Value));
        Host.Press(Backspace);
        Host.Type("5");
        Host.Press(Enter);
        Assert.Equal((125, "125"), (_tool.Number, Field.Value));

        Host.Tap(Field.Object);
        Host.Type("x");
        Host.Press(Enter);
        // The text with the x was refused, and once typing has ended the field shows the number it
        // is given again.
        Host.Step();
        Assert.Equal((125, "125"), (_tool.Number, Field.Value));
    }

    [Fact]
    public void A_column_goes_where_it_is_sent_and_where_a_finger_moves_it()
    {
        _tool.Log = string.Concat(Enumerable.Repeat("line\n", 50));
        // Far beyond the end on purpose: Scroll returns the furthest position there is, and Draw
        // stores it. The label is given no height, so the length of the column comes from the 50
        // lines of the log.
        _tool.Position = float.MaxValue;
        Host.Step(2);
        var end = _tool.Position;
        Assert.InRange(end, 500, 5000);

        Host.Touches.Pinch(At(300, 500), 1);
        Host.Step(40);
        Assert.Equal(end - 120, _tool.Position, 1f);
    }

    [Fact]
    public void While_a_window_is_drawn_nothing_beside_it_can_be_touched_and_a_typed_line_has_ended()
    {
        Tap(60, 130);
        _tool.IsAsking = true;
        Host.Step(2);
        // While asking, Draw returns before it gets to the field, and a field that is no longer
        // drawn must not keep the keyboard.
        Assert.Null(Host.Keyboard.Field);
        Tap(60, 30);
        Tap(60, 700);
        Assert.Equal((0, 0), (_tool.Sent, _clicksBehind));
        // Places in the window count from its corner: the button starts at 200 + 20 and 400 + 130,
        // so this tap is on "Yes". The step after it draws the other controls again, before Send
        // is tapped.
        Tap(300, 560);
        Host.Step();
        Tap(60, 30);
        Assert.Equal((false, 1), (_tool.IsAsking, _tool.Sent));
    }

    [Fact]
    public void Closed_it_is_gone_and_opened_again_it_is_as_before()
    {
        _tool.IsEnabled = false;
        Tap(60, 30);
        Assert.Equal((0, 1), (_tool.Sent, _clicksBehind));
        _tool.IsEnabled = true;
        // Enabling alone draws nothing yet. The tap while it was closed went to the button behind
        // and was not counted in Releases either, which is why one is expected at the end.
        Host.Step();
        Tap(60, 30);
        Assert.Equal((1, 1), (_tool.Sent, _clicksBehind));
        Assert.Equal(1, _tool.Releases);
    }

    private InputField Field => _tool.Object.Find<InputField>()!;

    private Vector2 At(float x, float y) => new(x, Host.Display.Size.Y - y);

    private void Tap(float x, float y) => Host.Tap(At(x, y));

    private sealed class Tool : Overlay
    {
        private static readonly string[] Options = ["one", "two", "three"];

        public int Sent { get; private set; }
        public int Releases { get; private set; }
        public bool IsOn { get; set; }
        public int Number { get; private set; } = 7;
        public int Picked { get; set; }
        public string Log { get; set; } = "";
        public float Position { get; set; }
        public bool IsAsking { get; set; }

        protected override void Draw()
        {
            if (IsReleasedIn(new PixelRect(0, 0, 100, 50))) Releases++;
            if (IsAsking)
            {
                // Button is true when it was tapped, so "Yes" turns IsAsking off and otherwise it
                // stays on.
                Window(new PixelRect(200, 400, 240, 240), "Really?", () => IsAsking = !Button(new PixelRect(20, 130, 200, 50), "Yes"));
                return;
            }
            if (Button(new PixelRect(10, 10, 200, 40), "Send")) Sent++;
            IsOn = Toggle(new PixelRect(10, 60, 200, 40), "On", IsOn);
            if (int.TryParse(Field(new PixelRect(10, 110, 200, 40), $"{Number}"), out var number)) Number = number;
            Picked = DropDown(new PixelRect(10, 160, 200, 40), Picked, Options);
            Position = Scroll(new PixelRect(10, 400, 600, 200), Position, () => Label(new PixelRect(0, 0, 600, 0), Log));
        }
    }
}
