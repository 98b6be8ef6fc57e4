/*
 * Tests how a Slider keeps its value in range, sizes its fill and knob, and takes or passes on
 * touches. The constructor builds a track 400 wide whose left edge lies at 120 on the screen, so a
 * tap at 420 means (420 - 120) / 400 = 0.75. Changed writes the values into _told.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class SliderTests : InterfaceTestHost
{
    private readonly Slider _slider;
    private readonly Area _fill;
    private readonly List<float> _told = [];

    public SliderTests()
    {
        var track = NewArea("track", new Vector2(400, 40)).Object;
        // Kept inactive while it is put together, so that the slider comes to life with its fill
        // and listener in place.
        track.IsActive = false;
        _fill = NewArea("fill", default, track);
        (_fill.AnchorMin, _fill.AnchorMax) = (Vector2.Zero, Vector2.One);
        _fill.Object.Add<Image>().Sprite = NewSprite("fill", new Border(24, 0, 26, 0));
        _slider = track.Add<Slider>();
        _slider.Fill = _fill;
        _slider.Changed += _told.Add;
        track.IsActive = true;
    }

    [Theory]
    [InlineData(-5, 0, false, "0,0 50x40")]
    [InlineData(20, 20, true, "0,0 120x40")]
    [InlineData(100, 100, true, "0,0 400x40")]
    [InlineData(130, 100, true, "0,0 400x40")]
    public void The_fill_shows_the_value_and_never_cuts_its_round_ends(float set, float value, bool isSeen, string place)
    {
        _slider.Maximum = 100;
        _slider.Value = 50;
        _slider.Value = set;
        // The sprite's borders need 24 + 26 = 50, and the value shares out the other 350: 20 of
        // 100 gives 50 + 70 = 120. At 0 the fill is hidden rather than squeezed.
        Assert.Equal((value, isSeen, place), (_slider.Value, _fill.Object.IsActive, PlaceOf(_fill)));
        Assert.Equal([50, value], _told);
    }

    [Fact]
    public void A_fill_that_appears_bit_by_bit_keeps_its_size()
    {
        var image = _fill.Object.Get<Image>()!;
        (image.Fill, _fill.SizeDelta, _fill.AnchorMax) = (ImageFill.Right, default, Vector2.One);
        _slider.Value = 0.3f;
        Assert.Equal((0.3f, "0,0 400x40"), (image.FillAmount, PlaceOf(_fill)));
    }

    [Theory]
    [InlineData(false, true, 1, 0)]
    [InlineData(true, false, 1, 0)]
    [InlineData(true, true, 0, 0.75f)]
    public void A_finger_moves_a_slider_with_a_knob_and_passes_through_a_gauge(
        bool hasKnob, bool isInteractive, int clicks, float value)
    {
        _slider.IsInteractive = isInteractive;
        var clicked = 0;
        var row = NewArea("row", new Vector2(400, 40)).Object;
        row.Add<Button>().Clicked += () => clicked++;
        row.IsActive = false;
        // The row lies right behind the slider, so a touch that the slider does not take clicks
        // the row's button.
        _slider.Object.SetParent(row);
        if (hasKnob) _slider.Knob = NewArea("knob", new Vector2(40), _slider.Object);
        row.IsActive = true;

        Host.Tap(new Vector2(420, 568));
        Assert.Equal((clicks, value), (clicked, _slider.Value));
        // The knob is 40 wide and centred on the value: 400 * 0.75 - 20 = 280.
        if (hasKnob) Assert.Equal($"{400 * value - 20},0 40x40", PlaceOf(_slider.Knob!));
    }

    [Fact]
    public void A_slider_can_be_locked_and_freed_while_it_is_seen()
    {
        _slider.IsInteractive = false;
        _slider.Knob = NewArea("knob", new Vector2(40), _slider.Object);
        Host.Tap(new Vector2(420, 568));
        _slider.IsInteractive = true;
        Host.Tap(new Vector2(220, 568));
        _slider.IsInteractive = false;
        Host.Tap(new Vector2(420, 568));
        // Only the middle tap finds the slider free: (220 - 120) / 400 = 0.25.
        Assert.Equal([0.25f], _told);
    }
}
