/*
 * Plays the game from its first scene until the player is free in the town, with a Newcomer
 * pressing what the screen offers. Start makes a host on the server, storage folder and clock that
 * belong to the test, so a second host goes on where the last one stopped. Play repeats
 * Newcomer.Act until a condition holds and fails when there is nothing to do for too long. What
 * the hosts log gathers in one list, which two of the tests expect to be empty.
 */
using System.Numerics;
using Zorpa.Backend;
using Zorpa.Engine.Tests;

namespace Zorpa.Tests;

/// <summary>From the very first start of the program to the moment in which the town is the player's own.</summary>
public sealed class FirstHourTests : IAsyncDisposable
{
    /// <summary>Seconds without anything to do, after which a new player would leave.</summary>
    private const float Patience = 45;

    /// <summary>
    /// Given to the server and to each host, so that both go by the same time.
    /// </summary>
    private readonly SteppedTime _time = new();
    private readonly LocalServer _server;
    private readonly string _folder = Directory.CreateTempSubdirectory("zorpa-").FullName;
    private readonly List<string> _log = [];

    public FirstHourTests()
    {
        _server = new LocalServer(new ServerSettings { Time = _time });
        _server.Start();
    }

    /// <summary>Nobody leads the player any more.</summary>
    private static bool IsFree => SceneManager.IsHomeScene && SceneManager.State == SceneManager.SceneLoadingState.END
        && !HomeToDo.IsBusy && !HomeTutorialManager.IsBusy && StageManager.GetNextMainStageNo() > 3;

    [Fact]
    public void Who_does_what_is_shown_gets_to_the_town()
    {
        using var host = Start();
        Play(host, until: () => IsFree);
        Assert.Equal((4, true), (StageManager.GetNextMainStageNo(), TutorialData.IsDecoTutorialCompleted()));
        Assert.Empty(_log);
    }

    [Fact]
    public void Who_has_seen_enough_of_the_story_taps()
    {
        using var host = Start();
        Play(host, until: () => SceneManager.IsIntroScene && host.Scenes.FindNamed("DangerBalloon") is { IsActiveInTree: true });
        var begin = host.Clock.RealTime;
        while (host.Scenes.FindNamed("CityUI") is not { IsActiveInTree: true })
        {
            // A tap in the middle of the screen every ten steps must bring CityUI within 2 to 5
            // seconds.
            host.Tap(host.Display.Size / 2);
            host.Step(10);
        }
        Assert.InRange(host.Clock.RealTime - begin, 2, 5);
        // Skipping the story must not leave the clock at another speed.
        Assert.Equal(1, host.Clock.Scale);
    }

    [Fact]
    public void Who_closes_the_game_anywhere_on_the_way_goes_on_from_there()
    {
        // The places stand in the order in which play reaches them, since each new host goes on
        // from the progress of the last; one out of order could be waited for in vain.
        Func<bool>[] places =
        [
            () => SceneManager.IsIntroScene && Host.Current.Scenes.FindNamed("Hand").Exists(),
            () => Shot.IsAwaited,
            () => TutorialPlayGameManager.IsCleared,
            () => Shot.IsAwaited && Game.StageClear.GetCoinPoint() > 9,
            () => SceneManager.IsScene(Scene.INTRO_SECOND_SCENE),
            () => Shot.IsAwaited && StageManager.GetStageNum() == 2,
            UIManager.IsActivated<StageClearPopup>,
            () => SceneManager.IsHomeScene && Learner.View.Exists(),
            () => IsFree,
        ];
        foreach (var place in places)
        {
            // Disposed at the end of each round, which closes the game at that place.
            using var host = Start();
            Play(host, until: place);
        }
        Assert.Empty(_log);
    }

    /// <summary>A window draws only what has changed; nobody may ever see what was there before.</summary>
    [Fact]
    public void What_a_window_shows_is_always_up_to_date()
    {
        using var host = Start(new Vector2(192, 341));
        using var window = new GrownPicture(host);
        var newcomer = new Newcomer(host);
        for (var glance = 0; !IsFree; glance++)
        {
            newcomer.Act();
            window.Draw();
            // Each glance is drawn, but only one in ten is searched for faults, beginning with the
            // first.
            var fault = glance % 10 == 0 ? window.FindFault() : null;
            Assert.True(fault is null, fault);
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    private Host Start(Vector2? screen = null)
    {
        var host = new Host(new HostSettings
        {
            Assemblies = [typeof(Game).Assembly],
            Server = _server.Address,
            StorageFolder = _folder,
            ScreenSize = screen ?? Canvas.Reference,
            Time = _time,
        });
        // Listens before the first scene loads, so that messages from loading are kept too.
        host.Log.Written += (_, text) => _log.Add(text);
        host.Scenes.Load(Scene.OSTREL_SCENE);
        return host;
    }

    private void Play(Host host, Func<bool> until)
    {
        var newcomer = new Newcomer(host);
        // Idle holds the time of the last deed, not a duration; an act that did something moves it
        // on.
        for (var idle = host.Clock.RealTime; !until();)
        {
            if (newcomer.Act() is not null) idle = host.Clock.RealTime;
            Assert.True(host.Clock.RealTime - idle < Patience, $"Nothing to do in {SceneManager.GetCurrentSceneName()}. {string.Join('\n', _log)}");
        }
    }
}
