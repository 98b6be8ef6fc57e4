/*
 * Checks buttons, switches, tabs, lists, text fields and drop-downs on the showroom's kit. The
 * constructor builds a camera, a canvas and the kit in a host of its own, and each test then taps,
 * drags or types through that host. Named finds parts by their path, hidden pages included. xUnit
 * makes a new instance for each test, so no test sees what another changed.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Tries the shared pieces of the interface as a player would.</summary>
public sealed class KitTests : IDisposable
{
    /// <summary>
    /// Must exist before the constructor's body runs, since the scene objects made there go to the
    /// current host.
    /// </summary>
    private readonly Host _host = new(new HostSettings());
    private readonly SceneObject _kit;

    public KitTests()
    {
        new SceneObject("Camera").Add<Camera>();
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        _kit = _host.Assets.Load<ObjectTemplate>("showroom/kit").Instantiate(canvas.Object);
        _host.Step(2);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_button_is_reached_by_a_finger_on_its_middle_and_clicks_unless_disabled()
    {
        var clicked = new List<Button>();
        _host.Buttons.Clicked += clicked.Add;
        var buttons = _kit.FindAll<Button>().Where(button => !button.Object.Get<Toggle>().Exists()).ToList();
        // Tap returns the object that the finger hit, so this also shows that nothing lies over a
        // button's middle. A disabled button is hit as well, but doesn't click.
        foreach (var button in buttons) Assert.Equal(button.Object, _host.Tap(button.Object));

        Assert.Equal(buttons.Where(button => button.IsInteractive), clicked);
        Assert.Equal("Later", Assert.Single(buttons.Except(clicked)).Object.Name);
    }

    [Fact]
    public void Switches_change_and_tabs_show_their_pages()
    {
        var music = Named("Pages/Settings").Find<Toggle>()!;
        _host.Tap(music.Object);
        Assert.Equal((false, "interface/toggle_off"), (music.IsOn, music.Object.Need<Image>().Sprite!.Name));

        _host.Tap(Named("Pages/Tabs/Texts"));
        Assert.Equal((false, true), (Named("Pages/Settings").IsActive, Named("Pages/Texts").IsActive));
        _host.Tap(Named("Pages/Tabs/Settings"));
        Assert.Equal((true, false), (Named("Pages/Settings").IsActive, Named("Pages/Texts").IsActive));
    }

    [Fact]
    public void A_list_follows_the_finger_and_its_bar_tells_where_it_is()
    {
        var list = Named("Pages/Settings").Need<ScrollView>();
        var knob = list.VerticalBar!.Knob;
        // Noted before the drag, because only the direction is checked: the list and its knob must
        // both have moved down in value.
        var (position, bar) = (list.Position.Y, knob.AnchorMin.Y);
        var row = new Vector2(150, 150);
        _host.Drag(row, row + new Vector2(0, 100), seconds: 0.2f);
        Assert.True(list.Position.Y < position && knob.AnchorMin.Y < bar);
    }

    [Fact]
    public void A_finger_puts_the_caret_between_letters_and_a_long_line_follows_it()
    {
        _host.Tap(Named("Pages/Tabs/Fields"));
        var field = Named("Pages/Fields/Filled").Need<InputField>();
        // The finger lands in the field's middle, behind the short word, so the caret goes to the
        // end and "!" follows "Mina".
        _host.Tap(field.Object);
        _host.Type("!");
        // A point 2 units inside the left edge of the words, nearest to the gap before the first
        // letter.
        var first = _host.MainCamera!.WorldToScreen(field.Words.Transform.ToWorld(new Vector3(field.Words.Object.Area!.Rect.Min.X + 2, 0, 0)));
        _host.Tap(first);
        _host.Type("<");
        Assert.Equal("<Mina!", field.Value);

        _host.Press(EditingKey.End);
        _host.Type(" and all the friends of hers");
        Assert.InRange(PlaceOfCaret(), 0.8f, 1);
        _host.Press(EditingKey.Home);
        Assert.InRange(PlaceOfCaret(), 0, 0.1f);

        // Gives 0 at the field's left edge and 1 at its right, as half a width is added to a
        // position measured from the middle. Without scrolling, the long line would put the caret
        // beyond 1.
        float PlaceOfCaret() => field.Transform.ToLocal(field.Caret.Transform.Position).X / field.Object.Area!.Size.X + 0.5f;
    }

    [Fact]
    public void A_drop_down_shows_what_was_picked_and_closes_before_anything_else()
    {
        _host.Tap(Named("Pages/Tabs/Fields"));
        var planet = Named("Pages/Fields/Planet").Need<DropDown>();
        _host.Tap(planet.Object);
        _host.Step();
        _host.Tap(planet.List.Object.At("Second")!);
        Assert.Equal((1, "Gavri's planet", false), (planet.Value, planet.Words.Value, planet.List.Object.IsActive));

        // Three ways to close the open list without picking: its own field, the back key and a
        // button elsewhere.
        Action[] ends = [() => _host.Tap(planet.Object), _host.PressBack, () => _host.Tap(Named("Panel/Play"))];
        foreach (var end in ends)
        {
            _host.Tap(planet.Object);
            Assert.True(planet.List.Object.IsActive);
            end();
            Assert.False(planet.List.Object.IsActive);
        }
        // There is no eighth entry, so the value stays as it was.
        planet.Value = 7;
        Assert.Equal(1, planet.Value);
    }

    private SceneObject Named(string path) => _kit.At(path)!;
}
