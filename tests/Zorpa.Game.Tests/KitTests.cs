using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Tries the shared pieces of the interface as a player would.</summary>
public sealed class KitTests : IDisposable
{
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
        var (position, bar) = (list.Position.Y, knob.AnchorMin.Y);
        var row = new Vector2(150, 150);
        _host.Drag(row, row + new Vector2(0, 100), seconds: 0.2f);
        Assert.True(list.Position.Y < position && knob.AnchorMin.Y < bar);
    }

    private SceneObject Named(string path) => _kit.At(path)!;
}
