/*
 * Checks when a button clicks, how it looks meanwhile, and that a toggle builds on the same taps.
 * The constructor puts a button of 200 by 100 in the middle of the canvas, with a picture and a
 * label, and notes each click in _heard. Tests move one finger through Press, Release or the
 * touches themselves, then compare _heard and Look, which joins the name of the sprite with the
 * height of the label.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class ButtonTests : InterfaceTestHost
{
    /// <summary>
    /// Press, move and release must name the same finger, or they would not belong to one touch.
    /// </summary>
    private const int Thumb = 1;

    private readonly Button _button;
    private readonly Image _picture;
    private readonly SceneObject _label;
    private readonly List<string> _heard = [];

    public ButtonTests()
    {
        var thing = NewArea("play", new Vector2(200, 100)).Object;
        _label = NewArea("label", default, thing).Object;
        _picture = thing.Add<Image>();
        _picture.Sprite = NewSprite("up");
        _button = thing.Add<Button>();
        (_button.Label, _button.PressedSprite, _button.DisabledSprite) = (_label, NewSprite("down"), NewSprite("off"));
        _button.Clicked += () => _heard.Add("click");
        Host.Buttons.Clicked += button => _heard.Add($"sound of {button.Object.Name}");
    }

    private Vector2 Middle => Host.Display.Size / 2;
    private string Look => $"{_picture.Sprite!.Name} {_label.Transform.LocalPosition.Y}";

    [Fact]
    public void A_tap_clicks_once_and_tells_first_who_listens_to_all_buttons()
    {
        Host.Tap(_button.Object);
        Assert.Equal(["sound of play", "click"], _heard);
    }

    /// <summary>
    /// The button reaches 100 to the side and 50 up and down from its middle. A release 5 or 10
    /// beyond the edge still clicks, one 25 beyond does not. Either way the button looks released
    /// afterwards.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(105, 0, true)]
    [InlineData(0, 60, true)]
    [InlineData(125, 0, false)]
    [InlineData(0, -75, false)]
    public void Only_a_release_on_the_button_clicks(float x, float y, bool clicks)
    {
        Host.Drag(Middle, Middle + new Vector2(x, y), seconds: 0.1f);
        Assert.Equal(clicks, _heard.Contains("click"));
        Assert.Equal("up 0", Look);
    }

    [Fact]
    public void Who_slides_off_and_comes_back_has_changed_their_mind()
    {
        Press();
        // The corner of the display is far off the button. The step lets the button notice that
        // the finger has left; coming back must not press it again.
        Host.Touches.Move(Thumb, default);
        Host.Step();
        Assert.Equal("up 0", Look);
        Host.Touches.Move(Thumb, Middle);
        Host.Step();
        Release();
        Assert.Empty(_heard);
    }

    [Fact]
    public void The_label_sinks_with_the_pressed_picture_while_the_game_stands_still()
    {
        // With the clock at a standstill, the shrinking and growing below must run on other time
        // than that of the game. The scale starts at 2 to show that the effect works from the
        // button's own scale and gives exactly that back.
        Host.Clock.Scale = 0;
        _button.Transform.LocalScale = new Vector3(2);
        Press();
        Assert.Equal("down -8", Look);
        Host.Step(2);
        Assert.True(_button.Transform.LocalScale.Y < 1.95f);

        Release();
        Assert.Equal("up 0", Look);
        Assert.Contains("click", _heard);
        Host.Step(60);
        Assert.Equal(new Vector3(2), _button.Transform.LocalScale);
    }

    [Fact]
    public void What_is_disabled_or_locked_or_gone_under_the_finger_does_not_click()
    {
        var words = _label.Add<Text>();
        (words.Colour, words.OutlineWidth) = (Colour.White, 4);
        Press();
        // Disabled under the finger, the button changes its look without a step: the label comes
        // back up and loses its outline. Enabling it again must restore the 4 that was set before,
        // not some default.
        _button.IsInteractive = false;
        Assert.Equal(("off 0", 0), (Look, words.OutlineWidth));
        Release();
        Host.Tap(_button.Object);
        _button.IsInteractive = true;
        Assert.Equal(("up 0", 4, Colour.White), (Look, words.OutlineWidth, words.Colour));

        Press();
        // A group on the canvas locks what is inside it, so the button itself stays interactive
        // here and still must not click.
        Canvas.Object.Add<Group>().IsInteractive = false;
        Release();
        Canvas.Object.Get<Group>()!.IsInteractive = true;

        Press();
        // Going inactive has to undo the pressed look and scale at once. _heard is checked at the
        // end for the three cases together.
        _button.Object.IsActive = false;
        Assert.Equal("up 0", Look);
        Assert.Equal(Vector3.One, _button.Transform.LocalScale);
        Release();
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_toggle_changes_with_each_tap_and_shows_its_state()
    {
        var toggle = NewArea("music", new Vector2(96, 56)).Object;
        // Moved up by 300, clear of the button in the middle, which would otherwise lie in the
        // same place.
        toggle.Area!.AnchoredPosition = new Vector2(0, 300);
        toggle.Add<Image>();
        var on = new SceneObject("on", toggle);
        var music = toggle.Add<Toggle>();
        (music.OnObject, music.OnSprite, music.OffSprite) = (on, NewSprite("green"), NewSprite("grey"));
        music.Changed += isOn => _heard.Add($"music {isOn}");

        Host.Tap(toggle);
        Assert.Equal(("green", true), (toggle.Get<Image>()!.Sprite!.Name, on.IsActive));
        Host.Tap(toggle);
        Assert.Equal(("grey", false), (toggle.Get<Image>()!.Sprite!.Name, on.IsActive));
        Assert.Equal(["sound of music", "music True", "sound of music", "music False"], _heard);
    }

    private void Press()
    {
        Host.Touches.Press(Thumb, Middle);
        Host.Step();
    }

    private void Release()
    {
        Host.Touches.Release(Thumb);
        Host.Step();
    }
}
