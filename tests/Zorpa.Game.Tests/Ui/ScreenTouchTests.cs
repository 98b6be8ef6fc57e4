/*
 * Checks how open screens take touches, clicks on the home button and the back key. The
 * constructor loads the intro interface and describes two screens that cover the whole canvas, the
 * second on a canvas in front of the first. Each test opens what it needs through UIManager, lets
 * Host step, tap or press, and reads the outcome from the object that was hit or the screens still
 * active.
 */
namespace Zorpa.Tests;

/// <summary>Fingers, buttons of the town and the back key.</summary>
public sealed class ScreenTouchTests : ScreenTest
{
    public ScreenTouchTests()
    {
        UIManager.OnLoadIntro();
        Template<FirstScreen>();
        Template<SecondScreen>("canvas='ON_UI'");
    }

    [Fact]
    public void While_touch_is_locked_only_chosen_screens_feel_fingers()
    {
        var first = UIManager.ShowUI<FirstScreen>()!;
        var second = UIManager.ShowUI<SecondScreen>()!;
        Host.Step();
        Assert.Equal(second.Object, Host.Tap(second.Object));

        UIManager.DisableTouchCanvasGroup([first]);
        Host.Step();
        // The second screen still lies in front, but the lock lets the touch through to the chosen
        // screen behind it.
        Assert.Equal(first.Object, Host.Tap(second.Object));
        UIManager.Close(first);
        Assert.NotEqual(second.Object, Host.Tap(second.Object));

        UIManager.EnableTouchCanvasGroup();
        // The chosen screen must be under its usual canvas after the lock, even though it was
        // closed in the meantime.
        Assert.Equal(Canvas(UICanvasType.UI), first.Object.Parent);
        Assert.Equal(second.Object, Host.Tap(second.Object));
    }

    [Fact]
    public void The_buttons_of_the_town_take_one_click_a_second_also_when_all_routines_were_stopped()
    {
        UIManager.HomeButtonClicked();
        Assert.Equal((true, true), (UIManager.CheckHomeButton(), UIManager.IsHomeBtnTouched));
        Util.Instance.StopRoutines();
        // The block has to outlast StopRoutines. After 55 steps the flag is down while the check
        // still holds, and by 65 steps the check has ended too.
        Host.Step(55);
        Assert.Equal((true, false), (UIManager.CheckHomeButton(), UIManager.IsHomeBtnTouched));
        Host.Step(10);
        Assert.False(UIManager.CheckHomeButton());
    }

    [Fact]
    public void At_home_the_back_key_closes_the_topmost_screen_and_finally_asks_whether_to_quit()
    {
        Template<ThirdScreen>();
        Enter("HomeScene");
        UIManager.ShowUI<FirstScreen>();
        UIManager.ShowUI<ThirdScreen>();
        UIManager.ShowUI<HomeTopBar>();
        UIManager.ShowUI<SecondScreen>();

        var seen = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            // Two presses without a step between them close only one screen. After 31 steps a
            // press counts again, so each round takes away one screen, ON_UI before UI, and the
            // top bar stays.
            Host.Step(31);
            Host.PressBack();
            Host.PressBack();
            seen.Add(Open(UICanvasType.UI) + ", " + Open(UICanvasType.ON_UI));
        }
        Assert.Equal(["First Third, HomeTopBar", "First, HomeTopBar", ", HomeTopBar"], seen.Select(open => open.Replace("home_topbar", "HomeTopBar")));
        Host.Step(31);
        Host.PressBack();
        Assert.Equal("#ui_game_close", Read<BaseDialogue>());
    }

    [Fact]
    public void In_a_stage_the_back_key_closes_only_what_may_be_closed_there()
    {
        Enter("InGameScene");
        Host.Step(31);
        var pause = UIManager.ShowUI<FirstScreen>()!;
        Host.PressBack();
        Assert.True(pause.IsActive);
        var shop = UIManager.ShowUI<HomeShop>()!;
        // No step separates this press from the last one, so a press that closes nothing does not
        // hold up the next.
        Host.PressBack();
        Assert.False(shop.IsActive);
    }
}
