/*
 * Follows screens through UIManager: being made, opened, closed, dimmed and carried over to
 * another scene. The constructor loads the intro and registers three templates, and a test adds or
 * replaces templates before it opens the screen concerned. Results are read through Open, which
 * lists the active children of a canvas from bottom to top, the dimmer among them, and through
 * _called, which counts the callbacks heard. Closing takes effect in these lists at once, while a
 * screen that appears one step later and timed closing need Host.Step.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>
/// DerivedScreen and GoneScreen get no template in the constructor. The test for missing templates
/// relies on that for DerivedScreen.
/// </summary>
public sealed class ScreenManagerTests : ScreenTest
{
    private int _called;

    public ScreenManagerTests()
    {
        UIManager.OnLoadIntro();
        Template<FirstScreen>("dimmer='WITH_DIMMED'");
        Template<SecondScreen>("dimmer='WITH_DIMMED'");
        Template<ThirdScreen>("canvas='ON_UI' dimmer='WITH_DIMMED'");
    }

    [Fact]
    public void A_screen_is_made_once_and_opens_on_top_without_its_old_callbacks()
    {
        var first = UIManager.ShowUI<FirstScreen>()!;
        first.OnCloseUICallback = Call;
        UIManager.ShowUI<SecondScreen>();
        // Opening again reuses the screen, lifts it above Second and drops the callback set
        // before. That is why the count stays 0 although the screen hears its close.
        Assert.Same(first, UIManager.ShowUI<FirstScreen>());
        Assert.Equal("Second Dimmer First", Open(UICanvasType.UI));

        UIManager.CloseUI<FirstScreen>();
        Assert.Equal((0, "init show show close"), (_called, string.Join(' ', first.Heard)));
    }

    [Fact]
    public void Callbacks_set_after_opening_are_heard_also_when_the_screen_appears_one_step_later()
    {
        Template<DerivedScreen>("activeNextFrame='true' dimmer='WITH_DIMMED'");
        // The screen is handed out while still inactive, which gives the caller time to set
        // callbacks; appearing later must not clear them.
        var screen = UIManager.ShowUI<DerivedScreen>()!;
        screen.OnCloseUICallback = Call;
        Assert.False(screen.IsActive);
        Host.Step(2);
        Assert.Equal("Dimmer Derived", Open(UICanvasType.UI));
        UIManager.Close(screen);
        Assert.Equal(1, _called);
    }

    [Fact]
    public void A_screen_that_is_closed_before_it_appears_stays_closed()
    {
        Template<DerivedScreen>("activeNextFrame='true'");
        UIManager.ShowUI<DerivedScreen>()!.OnCloseUICallback = Call;
        UIManager.CloseUI<DerivedScreen>();
        Host.Step(2);
        // The close is reported although the screen was never seen, and the waiting appearance is
        // called off. CloseAll has to do the same below.
        Assert.Equal((1, ""), (_called, Open(UICanvasType.UI)));
        UIManager.ShowUI<DerivedScreen>();
        UIManager.CloseAll();
        Host.Step(2);
        Assert.Equal("", Open(UICanvasType.UI));
    }

    [Fact]
    public void The_dimmer_lies_right_below_the_topmost_screen_that_wants_it()
    {
        UIManager.ShowUI<ThirdScreen>();
        UIManager.ShowUI<FirstScreen>();
        UIManager.ShowUI<SecondScreen>();
        // Third was opened first but lies on the higher canvas, so the dimmer stays with it
        // whatever opens on the canvas below.
        Assert.Equal(("First Second", "Dimmer Third"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));
        Host.Step();
        // The dimmer is the lowest child here, and it takes the size of the whole display after a
        // step.
        Assert.Equal(Host.Display.Size, Canvas(UICanvasType.ON_UI).Children[0].Area!.Size);

        UIManager.CloseUI<ThirdScreen>();
        Assert.Equal("First Dimmer Second", Open(UICanvasType.UI));
        UIManager.CloseUI<SecondScreen>();
        Assert.Equal("Dimmer First", Open(UICanvasType.UI));
        UIManager.CloseUI<FirstScreen>();
        Assert.Equal("", Open(UICanvasType.UI));
    }

    /// <summary>Else they stick out from below it.</summary>
    [Fact]
    public void The_buttons_around_the_town_make_way_for_a_popup()
    {
        var around = Canvas(UICanvasType.UI_Buttom).Need<Group>();
        UIManager.ShowUI<FirstScreen>();
        UIManager.ShowUI<SecondScreen>();
        Host.Step(30);
        UIManager.CloseUI<SecondScreen>();
        Host.Step();
        // One popup is still open, so closing the other must not begin to bring the buttons back.
        Assert.Equal(0, around.Alpha);
        UIManager.CloseUI<FirstScreen>();
        Host.Step(30);
        Assert.Equal(1, around.Alpha);
    }

    [Fact]
    public void A_derived_screen_is_found_but_never_opened_in_place_of_its_base()
    {
        Template<DerivedScreen>();
        UIManager.PreAddUI<DerivedScreen>();
        // Looking up a screen accepts a derived class, but opening asks for the exact class and
        // makes a new screen if there is none.
        Assert.IsType<DerivedScreen>(UIManager.GetUI<FirstScreen>());
        Assert.IsType<FirstScreen>(UIManager.ShowUI<FirstScreen>());
    }

    [Fact]
    public void What_has_no_template_is_told_and_not_opened()
    {
        Assert.Null(UIManager.ShowUI<DerivedScreen>());
        Assert.Null(UIManager.ShowUIByName("Nothing"));
        // Showing what is missing gives null and a line in the log, with the class or the template
        // name in it. Making it ahead of time throws instead.
        Assert.Equal(["UI Not Exist!!! : Zorpa.Tests.DerivedScreen", "UI Not Exist!!! : Nothing"], Logged);
        Assert.Throws<InvalidOperationException>(UIManager.PreAddUI<DerivedScreen>);
    }

    [Fact]
    public void Screens_of_one_class_are_told_apart_by_the_name_of_their_template()
    {
        Template("Summer", "<FirstScreen/>");
        var summer = UIManager.ShowUIByName<FirstScreen>("Summer");
        Assert.NotSame(summer, UIManager.ShowUIByName("First"));
        Assert.Same(summer, UIManager.ShowUIByName("Summer"));
        // The name exists but belongs to a screen of another class, so the answer is null rather
        // than a failed cast.
        Assert.Null(UIManager.ShowUIByName<SecondScreen>("Summer"));
    }

    [Fact]
    public void Closing_everything_spares_what_is_always_open_and_what_opens_meanwhile()
    {
        Template<DerivedScreen>("alwaysOpen='true'");
        UIManager.ShowUI<DerivedScreen>();
        // The callback opens Third while CloseAll is still at work, so closing must not reach
        // screens that were not open when it began.
        UIManager.ShowUI<FirstScreen>()!.OnCloseUICallback = () => UIManager.ShowUI<ThirdScreen>();
        UIManager.ShowUI<SecondScreen>();
        UIManager.CloseAll();
        Assert.Equal(("Derived", "Third"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));

        UIManager.ShowUI<FirstScreen>();
        UIManager.CloseAllCanvasType(UICanvasType.UI);
        // Closing one canvas leaves the other alone, and the dimmer goes over to Third, the
        // topmost screen left that wants it.
        Assert.Equal(("Derived", "Dimmer Third"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));
    }

    [Fact]
    public void A_new_scene_keeps_closed_screens_and_removes_the_rest()
    {
        Template<DerivedScreen>("destroyOnSceneLoad='true' alwaysOpen='true'");
        var kept = UIManager.ShowUI<FirstScreen>()!;
        UIManager.ShowUI<DerivedScreen>()!.OnCloseUICallback = Call;
        UIManager.PutUIToCanvas(UICanvasType.UI, new SceneObject("Balloon"));

        Enter("HomeScene");
        UIManager.ResetUiInstance();
        // Being always open does not protect a screen that is to be destroyed with its scene, and
        // its close callback is still heard. The other screen is closed but stays the same object.
        Assert.Equal((false, 1), (kept.IsActive, _called));
        Assert.Same(kept, UIManager.GetUI<FirstScreen>());
        Assert.Null(Host.Scenes.Find<DerivedScreen>(withInactive: true));
        Assert.Null(Host.Scenes.FindNamed("Balloon"));
    }

    [Fact]
    public void The_title_begins_without_screens_but_behind_the_cover_that_led_there()
    {
        var popup = UIManager.ShowUI<FirstScreen>()!;
        popup.OnCloseUICallback = Call;
        var cover = new SceneObject("Cover");
        // Stretched over its parent, so its size shows below whether the cover was fitted to the
        // display again.
        var area = cover.Add<Area>();
        (area.AnchorMin, area.AnchorMax) = (default, Vector2.One);
        cover.Add<BaseLoading>();
        UIManager.PutUIToCanvas(UICanvasType.PAUSE, cover);

        Enter("OstrelScene");
        UIManager.OnLoadIntro();
        Host.Step();
        Assert.Equal((1, false, null), (_called, popup.Exists(), UIManager.GetUI<FirstScreen>()));
        Assert.Equal(("Cover", Host.Display.Size), (Open(UICanvasType.PAUSE), area.Size));
    }

    [Fact]
    public void A_popup_that_removed_itself_leaves_no_dimmer_and_is_made_afresh()
    {
        Template<GoneScreen>("dimmer='WITH_DIMMED'");
        var popup = UIManager.ShowUI<GoneScreen>()!;
        popup.DelayClose(0.5f, destroy: false);
        Host.Step(40);
        // Half a second has passed in 40 steps, but without destroy this screen stays open.
        Assert.True(popup.IsActive);
        popup.DelayClose(0.5f, destroy: true);
        Host.Step(40);
        // The screen went without CloseUI being called, so the dimmer and the manager's record of
        // it have to notice that the object is gone.
        Assert.Equal((false, ""), (popup.Exists(), Open(UICanvasType.UI)));
        Assert.True(UIManager.ShowUI<GoneScreen>()!.IsActive);
    }

    [Fact]
    public void A_popup_opens_and_closes_while_the_game_stands_still()
    {
        Host.Clock.Scale = 0;
        var popup = UIManager.ShowUIByName("Showroom_Popup")!;
        // The popup has just begun to grow. With the clock's scale at 0 it can reach full size
        // only if its motion does not depend on game time.
        Assert.True(SeenScale(popup) < 0.9f);
        Host.Step(30);
        Assert.Equal(1, SeenScale(popup), 3);
        popup.OnClickCloseUICallback = Call;
        Host.Tap(popup.Object.At("Panel/Close")!);
        Assert.Equal((1, ""), (_called, Open(UICanvasType.ON_UI)));

        static float SeenScale(BaseUI popup)
        {
            var panel = popup.Object.At("Panel")!.Transform;
            // Measures how long one unit of the panel is in the world and divides by the popup's
            // own scale, so that the scale of the canvas does not count.
            return (panel.ToWorld(Vector3.UnitX) - panel.ToWorld(Vector3.Zero)).X / popup.Transform.WorldScale.X;
        }
    }

    [Fact]
    public void What_goes_by_itself_begins_anew_when_it_is_opened_again()
    {
        UIManager.ShowUI<FirstScreen>()!.CloseAfter(1);
        Host.Step(50);
        // After 100 steps the first second is long over, so the screen is open only because
        // opening it again dropped the old timer. The new one ends about 60 steps after this line.
        UIManager.ShowUI<FirstScreen>()!.CloseAfter(1);
        Host.Step(50);
        Assert.True(UIManager.IsActivated<FirstScreen>());
        Host.Step(10);
        Assert.False(UIManager.IsActivated<FirstScreen>());

        UIManager.ShowUI<FirstScreen>()!.CloseAfter(1);
        // Opened again without CloseAfter, the screen has no timer left and stays.
        UIManager.ShowUI<FirstScreen>();
        Host.Step(70);
        Assert.True(UIManager.IsActivated<FirstScreen>());
    }

    private void Call() => _called++;
}
