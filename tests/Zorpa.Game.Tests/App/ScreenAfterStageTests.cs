/*
 * Comes home with the request to open a certain screen, and checks which one is open and that the
 * town's welcome follows it once. ComeHome clears the recorded calls and passes the request along
 * with the loading, Close shuts the opened screen and names it, and Welcomes counts the questions
 * for notices to tell how often the town has welcomed the player.
 */
using PB.Event;
using static Zorpa.LoadingManager;

namespace Zorpa.Tests;

/// <summary>The cover opens a screen at home, and the town welcomes the player when that closes, once.</summary>
public sealed class ScreenAfterStageTests : StageEndTest
{
    /// <summary>
    /// Calls about the limited reward get event 8 with a count of 3; the others succeed with an
    /// empty answer.
    /// </summary>
    public ScreenAfterStageTests() => Backend.Answer = call => new Answer(200, call.Path.Contains("limitreward")
        ? new PBUserLimitRewardEvent { EventNo = 8, CurrentLimitCount = 3 }
        : null);

    /// <summary>
    /// An event that is over gives EventEndPopup in place of its own screen, and ENTRY_POPUP opens
    /// nothing, so the welcome comes without closing anything.
    /// </summary>
    [Theory]
    [InlineData(PrepareUIState.GO_STOP_EVENT_POPUP, true, nameof(GoStopStagePopup))]
    [InlineData(PrepareUIState.GO_STOP_EVENT_POPUP, false, nameof(EventEndPopup))]
    [InlineData(PrepareUIState.GO_STOP_EVENT_END_POPUP, true, nameof(EventEndPopup))]
    [InlineData(PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL, true, nameof(MessageDialogue))]
    [InlineData(PrepareUIState.LIMIT, true, nameof(HomeLimitedReward))]
    [InlineData(PrepareUIState.LIMIT, false, nameof(EventEndPopup))]
    [InlineData(PrepareUIState.ENTRY_POPUP, true, "")]
    public void It_is_open_when_the_player_comes_home(PrepareUIState way, bool isRunning, string screen)
    {
        if (way == PrepareUIState.LIMIT) HomeLimitedReward.Sample.Default();
        else GoStopStagePopup.Sample.Default();
        // The samples may leave screens open; closing them here means that what Close finds was
        // opened on the way home.
        UIManager.CloseAll();
        // Has to follow the samples, as clearing the events stands for their having ended in the
        // meantime.
        if (!isRunning) (EventManager.EventInfo!.GostopEvent, EventManager.EventInfo.LimitRewardEvent) = (null, null);
        ComeHome(way);
        Assert.Equal(screen, Close());
        Assert.True(Host.StepUntil(() => Welcomes == 1, 20 * Clock.StepsPerSecond));
        // A second call of the callback must not bring a second welcome, even after the wait.
        SceneManager.OpenedUICloseCallback();
        Wait(5);
        Assert.Equal(1, Welcomes);
    }

    [Fact]
    public void After_a_failure_the_home_is_as_usual()
    {
        HomeLimitedReward.Sample.Default();
        UIManager.CloseAll();
        // Kept in a local, because the new function would otherwise find itself in Backend.Answer
        // and call itself without end.
        var others = Backend.Answer;
        Backend.Answer = call => call.Path.Contains("limitreward") ? new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1301 }) : others(call);
        ComeHome(PrepareUIState.LIMIT);
        // Nobody closes a screen here: the refused request must let the welcome begin by itself.
        Assert.True(Host.StepUntil(() => Welcomes == 1, 20 * Clock.StepsPerSecond));
        Assert.NotNull(Read<ImagePopup>());
        Assert.True(UIManager.IsActivated<HomeBtnStage>());
    }

    /// <summary>Each begins with the question for notices.</summary>
    private int Welcomes => Backend.Paths.Count(path => path.Contains("/notices"));

    private void ComeHome(PrepareUIState way)
    {
        Backend.Forget();
        // The table is made of names and values in turn: the way, event number 8, the item "ruby"
        // and its count 5.
        SceneManager.LoadHomeScene(LoadingFlag.OPENUI, Table(
            LoadingHash.LOADING_TABLE_KEY_OPEN_UI, way, LoadingHash.LOADING_TABLE_KEY_OPTION_EVENT_NO, 8,
            LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_ID, "ruby", LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_COUNT, 5));
        Assert.True(Host.StepUntil(
            () => SceneManager.IsHomeScene && SceneManager.State == SceneManager.SceneLoadingState.END, 20 * Clock.StepsPerSecond));
    }

    /// <summary>Closes what the cover has opened, and tells its name.</summary>
    private string Close()
    {
        if (Host.Scenes.Find<MessageDialogue>() is { } message)
        {
            message.OnClickOk();
            return nameof(MessageDialogue);
        }
        // Screens may be found by a base type; the name returned below is that of the actual type,
        // such as GoStopStagePopup.
        var opened = new BaseUI?[] { UIManager.GetUI<EventEndPopup>(), UIManager.GetUI<EventStagesScreen>() }
            .FirstOrDefault(screen => screen is { IsActive: true });
        if (!opened.Exists()) return "";
        // The welcome has to wait as long as the screen is open.
        Assert.Equal(0, Welcomes);
        opened.OnClickClose();
        return opened.GetType().Name;
    }
}
