/*
 * Checks two ways in which UIManager remembers screens: a stack of snapshots, and a queue of event
 * popups that open one at a time. PushState notes what is open and PopState makes the canvases
 * match the newest note, closing what is not in it. The queue is filled with EnqueueEventPopup and
 * started by ShowEventPopup; closing a popup by its button leads to the next. The last test covers
 * observers that wait for a screen to open.
 */
using System.Collections;

namespace Zorpa.Tests;

/// <summary>Snapshots of the canvases, and popups of events one after the other.</summary>
public sealed class ScreenOrderTests : ScreenTest
{
    public ScreenOrderTests()
    {
        UIManager.OnLoadIntro();
        Template<FirstScreen>();
        Template<SecondScreen>();
        Template<ThirdScreen>("canvas='ON_UI'");
    }

    [Fact]
    public void A_snapshot_brings_back_what_was_open_with_its_data()
    {
        var first = UIManager.ShowUI<FirstScreen>()!;
        // Made but not open, so Second must not come back with the snapshot.
        UIManager.PreAddUI<SecondScreen>();
        UIManager.ShowUI<ThirdScreen>();
        UIManager.PushState();
        UIManager.CloseAll();
        UIManager.ShowUI<SecondScreen>();
        // Drops what was heard so far, so that the list below holds just what PopState causes.
        first.Heard.Clear();

        UIManager.PopState();
        Assert.Equal(("First", "Third"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));
        // The data arrives before the screen is shown, so it can already use it when it opens.
        Assert.Equal(["coins", "show"], first.Heard);
        Assert.Equal(0, first.SiblingIndex);
    }

    [Fact]
    public void What_is_still_open_is_told_but_not_interrupted()
    {
        var first = UIManager.ShowUI<FirstScreen>()!;
        var motion = first.Run(Move());
        UIManager.PushState();
        UIManager.ShowUI<ThirdScreen>();
        first.Heard.Clear();

        UIManager.PopState();
        // The screen hears a full close and opening, but its running motion goes on, so the object
        // itself was not switched off meanwhile.
        Assert.Equal(["close", "coins", "show"], first.Heard);
        Assert.True(motion.IsRunning);
        Assert.Equal("First", Open(UICanvasType.UI) + Open(UICanvasType.ON_UI));

        static IEnumerator Move()
        {
            yield return Wait.Seconds(1);
        }
    }

    [Fact]
    public void Snapshots_come_back_newest_first_and_the_first_one_again_and_again()
    {
        // The first snapshot is taken with nothing open, so it is the empty one that remains at
        // the bottom.
        UIManager.PushState();
        UIManager.ShowUI<FirstScreen>();
        UIManager.PushState();
        UIManager.ShowUI<SecondScreen>();
        UIManager.PushState();
        Assert.True(UIManager.IsStateReserved(typeof(SecondScreen)));

        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            UIManager.ShowUI<ThirdScreen>();
            UIManager.PopState();
            seen.Add($"{Open(UICanvasType.UI)}{Open(UICanvasType.ON_UI)}");
        }
        // Third is opened before each return and closed by it. The bottom snapshot is not used up,
        // so the fourth return gives the same as the third.
        Assert.Equal(["First Second", "First", "", ""], seen);
        Assert.False(UIManager.IsStateReserved(typeof(SecondScreen)));
    }

    [Fact]
    public void Event_popups_open_one_after_the_other_and_one_that_is_missing_holds_up_nobody()
    {
        UIManager.EnqueueEventPopup<FirstScreen>();
        UIManager.EnqueueEventPopup<DerivedScreen>();
        UIManager.EnqueueEventPopup<FirstScreen>();
        UIManager.EnqueueEventPopup<SecondScreen>();
        Assert.Equal("", Open(UICanvasType.UI));
        UIManager.ShowEventPopup();
        // One popup is already open, so a second call must not open the next one on top of it.
        UIManager.ShowEventPopup();

        var seen = new List<string>();
        // Closing by the button opens the next popup within the same call, so the loop needs no
        // steps. DerivedScreen has no template and is skipped, and First comes twice because it
        // was queued twice.
        for (; UIManager.IsShowEventPopup; UIManager.GetLastUI()!.OnClickClose()) seen.Add(Open(UICanvasType.UI));
        Assert.Equal(["First", "First", "Second"], seen);
        Assert.Equal("", Open(UICanvasType.UI));
    }

    [Fact]
    public void A_change_of_scene_closes_an_event_popup_without_opening_the_next()
    {
        UIManager.EnqueueEventPopup<FirstScreen>();
        UIManager.EnqueueEventPopup<SecondScreen>();
        UIManager.ShowEventPopup();
        // Closes First but keeps Second waiting in the queue until it is asked for. OnLoadIntro
        // further down empties the queue as well.
        UIManager.ResetUiInstance();
        Assert.Equal((false, ""), (UIManager.IsShowEventPopup, Open(UICanvasType.UI)));
        UIManager.ShowEventPopup();
        Assert.Equal("Second", Open(UICanvasType.UI));

        UIManager.EnqueueEventPopup<FirstScreen>();
        UIManager.OnLoadIntro();
        UIManager.ShowEventPopup();
        Assert.Equal((false, ""), (UIManager.IsShowEventPopup, Open(UICanvasType.UI)));
    }

    [Fact]
    public void A_popup_that_never_says_it_is_done_holds_up_the_others_only_until_the_next_scene()
    {
        Template<GoneScreen>();
        UIManager.EnqueueEventPopup<GoneScreen>();
        UIManager.EnqueueEventPopup<FirstScreen>();
        UIManager.ShowEventPopup();
        // Closing this screen does not report the event popup as done, so the queue goes on
        // waiting and the next call opens nothing.
        UIManager.CloseUI<GoneScreen>();
        UIManager.ShowEventPopup();
        Assert.Equal("", Open(UICanvasType.UI));
        // The change of scene ends the waiting without losing First.
        UIManager.ResetUiInstance();
        UIManager.ShowEventPopup();
        Assert.Equal("First", Open(UICanvasType.UI));
    }

    [Fact]
    public void Who_waits_for_a_screen_hears_when_it_opens()
    {
        var heard = 0;
        UIEventManager.AddObserverCallback(typeof(FirstScreen).FullName!, () => heard++);
        // Two observers under one name add 1 and 10, so 11 proves that both were called, and once
        // each.
        UIEventManager.AddObserverCallback(typeof(FirstScreen).FullName!, () => heard += 10);
        UIEventManager.Notify(UIEvent.FirstPhotoStart);
        Assert.True(UIEventManager.IsUnderEvent(UIEvent.FirstPhotoStart));
        UIManager.ShowUI<FirstScreen>();
        // Opening the screen also ends the event that was begun by Notify.
        Assert.Equal((11, false), (heard, UIEventManager.IsUnderEvent(UIEvent.FirstPhotoStart)));
    }
}
