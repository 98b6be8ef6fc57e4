/*
 * Compares rendered pictures while popups open, close and replace one another. A popup counts as
 * closed as soon as it is told to, but its picture and the dimmer fade over the following steps.
 * The brightness of one corner pixel, which lies beside the popups, stands for the strength of the
 * dimmer.
 */
namespace Zorpa.Tests;

/// <summary>What players see between two popups, while for the game one is closed and the other open.</summary>
public sealed class PopupMotionTests : ScreenTest
{
    public PopupMotionTests()
    {
        Localizator.PreInit();
        UIManager.OnLoadIntro();
        // Large enough to fill the picture, so that the corner pixel shows something the dimmer
        // can darken.
        new SceneObject("Sky").Add<Shape>().Size = new(9999);
    }

    /// <summary>Of the sky beside all popups.</summary>
    private float Brightness => Host.Picture()[5, 5].R;

    [Fact]
    public void A_popup_is_closed_at_once_and_seen_going()
    {
        var light = Brightness;
        var popup = UIManager.ShowUIByName("Showroom_Popup")!;
        // Opened and closed without a step between, the popup has not begun to darken anything, so
        // there is nothing to fade.
        UIManager.Close(popup);
        Host.Step();
        Assert.Equal(light, Brightness);

        UIManager.ShowUIByName("Showroom_Popup");
        Host.Step(30);
        var (dark, panel) = (Brightness, Middle());
        UIManager.Close(popup);
        Assert.Equal((false, ""), (popup.IsActive, Open(UICanvasType.ON_UI)));
        Assert.Equal((dark, panel), (Brightness, Middle()));
        // The popup is still seen here but no longer takes touches, and the brightness lies
        // between dark and light, so the fade is under way.
        Assert.Null(Host.Tap(Host.Display.Size / 2));
        Assert.InRange(Brightness, dark + 0.01f, light - 0.01f);
        Host.Step(10);
        Assert.Equal(light, Brightness);

        Colour Middle() => Host.Picture()[320, 600];
    }

    [Fact]
    public void It_stays_equally_dark_from_one_popup_to_the_next()
    {
        Template<FirstScreen>("dimmer='WITH_DIMMED'", "");
        Template<SecondScreen>("canvas='ON_UI' dimmer='WITH_DIMMED'", "");
        UIManager.ShowUI<FirstScreen>();
        Host.Step(20);
        StaysDark(() => UIManager.ShowUI<SecondScreen>());
        StaysDark(UIManager.CloseUI<SecondScreen>);
        StaysDark(UIManager.CloseUI<FirstScreen>, () => UIManager.ShowUI<SecondScreen>());
        StaysDark(UIManager.CloseUI<SecondScreen>, () => UIManager.ShowUI<SecondScreen>());

        UIManager.CloseAll();
        Dialogue.Show<BaseDialogue>(null, null, null);
        Host.Step(20);
        StaysDark(Dialogue.Close<BaseDialogue>, () => Dialogue.Show<BaseDialogue>(null, null, null));
        StaysDark(Dialogue.Close<BaseDialogue>, () => Dialogue.Show<ImagePopup>(null, null, null));
    }

    private void StaysDark(params Action[] changes)
    {
        // All changes run without a step between them. The brightness is then compared five times,
        // three steps apart and first before any step, so a short flash in a handover is caught
        // too.
        var dark = Brightness;
        foreach (var change in changes) change();
        for (var i = 0; i < 5; i++, Host.Step(3)) Assert.InRange(Brightness, dark - 0.03f, dark + 0.03f);
    }
}
