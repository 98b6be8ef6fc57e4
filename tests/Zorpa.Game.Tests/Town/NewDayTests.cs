/*
 * Checks when the attendance day moves on for a player who stays away from the screen for hours.
 * The constructor signs in, wins the first stages over the server and loads the town, so a case
 * begins at home on day 1. A test then lets hours go by with Pass, gives a sign of life by tap or
 * focus, and compares Day and the open screens.
 */
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Somebody leaves the window open in the town. A new day begins at four in the morning in Korea.</summary>
public sealed class NewDayTests : RealServerTest
{
    private const int FirstStageWithEvents = 5;

    public NewDayTests()
    {
        AppDirector.Begin();
        Localizator.PreInit();
        SignIn();
        // Stage 5 is included, and nothing is played if Stage is already beyond it.
        for (var stage = Stage; stage <= FirstStageWithEvents; stage++) Win(stage);
        (AppDirector.Player!.MaxStageNo, AppDirector.Player.NextMainStageNo) = (3, 4);
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        // The condition also does work: at every check it closes the attendance and news screens
        // before it asks IsAtHome.
        Assert.True(Host.StepUntil(() =>
        {
            UIManager.CloseEach(screen => screen is AttendEvent or NewsScreen);
            return IsAtHome;
        }));
        Assert.Equal(1, Day);
    }

    private void Win(int stage)
    {
        PBGameEndResponse? end = null;
        // The end of the game is sent from inside the reply to its start, so the server sees them
        // in order.
        Server.Request<PBGameStartResponse>(ServerAPI.GAME_START, new PBGameStartRequest { StageNo = stage }, _ =>
            Server.Request<PBGameEndResponse>(
                ServerAPI.GAME_END, new PBGameEndRequest { StageNo = stage, Status = PBGameEndRequest.Won }, reply => end = reply));
        Assert.True(Host.StepUntil(() => end is not null));
    }

    private static int Day => EventManager.GetFirstAttendEvent()!.CurrentUserDay;

    [Theory]
    [InlineData(9, false, 1)]
    [InlineData(11, false, 2)]
    [InlineData(11, true, 2)]
    public void Whoever_comes_back_finds_the_present_of_today(int hours, bool wasElsewhere, int day)
    {
        if (wasElsewhere) Host.ChangeFocus(false);
        Pass(TimeSpan.FromHours(hours));
        Wait(1);
        // Hours alone change nothing, even past the border: Day moves only after the tap or the
        // returning focus below.
        Assert.Equal(1, Day);

        if (wasElsewhere) Host.ChangeFocus(true);
        else Host.Tap(Host.Display.Size / 2);
        Wait(2);
        // Nine hours give (1, false) and eleven give (2, true): the attendance screen opens by
        // itself only with a new day.
        Assert.Equal((day, day > 1), (Day, UIManager.IsActivated<AttendEvent>()));
    }

    [Fact]
    public void Nobody_is_disturbed_in_the_shop()
    {
        UIManager.GetUI<HomeTopBar>()!.OnClickRuby();
        Wait(1);
        Pass(TimeSpan.FromHours(11));
        Host.Tap(Host.Display.Size / 2);
        Wait(2);
        // The tap in the open shop leaves day 1 standing, and the same tap after closing it brings
        // day 2.
        Assert.Equal((1, true), (Day, UIManager.IsActivated<HomeShop>()));
        UIManager.GetUI<HomeShop>()!.OnClickClose();
        Host.Tap(Host.Display.Size / 2);
        Wait(2);
        Assert.Equal(2, Day);
    }
}
