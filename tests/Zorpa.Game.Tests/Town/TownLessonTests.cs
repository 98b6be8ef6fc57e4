using PB.Item;

namespace Zorpa.Tests;

/// <summary>The lessons of the town, taken as a player takes them.</summary>
public sealed class TownLessonTests : RealServerTest
{
    private readonly Learner _learner;
    private int _picture;

    public TownLessonTests() => _learner = new Learner(Host);

    private static Player Player => AppDirector.Player!;

    private void Snap(string name)
    {
        if (Environment.GetEnvironmentVariable("SNAP") is { } folder) Host.Picture().Save($"{folder}/{name}{_picture++}.png");
    }

    private void ComeHome(int wonStages, int justWon = 0, int learned = 0)
    {
        Localizator.PreInit();
        SignIn();
        SampleTown.Win(Host, wonStages, justWon);
        Player.LastCompleteSequenceTutorialId = learned;
        Player.Wallet.SetStar(9);
        var forward = Backend.Answer;
        Backend.Answer = call => call.Path.StartsWith("/api/deco/buy", StringComparison.Ordinal)
            ? new Answer(200, new PBBuyDecoResponse { UserDeco = new PBUserDeco { DecoId = call.Path.Split('=')[1] }, Star = 8 })
            : call.Path.StartsWith("/api/deco/setting", StringComparison.Ordinal) ? new Answer(200) : forward(call);
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
    }

    private void Learn(string name)
    {
        WakeHeaps();
        Assert.True(Host.StepUntil(() => Learner.View.Exists()), $"Nothing is explained. {string.Join('\n', Logged)}");
        for (var steps = 0; Learner.View.Exists(); steps++)
        {
            Assert.True(steps < 12, $"It never ends: {Learner.Words}");
            _learner.Think();
            Snap(name);
            _learner.DoIt();
        }
        Host.Step(120);
        Snap(name);
    }

    /// <summary>After a stage the town's films ask for a tap here and there.</summary>
    private void WakeHeaps()
    {
        while (Host.StepUntil(() => Host.Scenes.FindNamed("Home_DecoTap(Clone)").Exists(), 10 * Clock.StepsPerSecond))
        {
            Snap("film");
            Host.Tap(Host.Scenes.FindNamed("Home_DecoTap(Clone)")!.FindAbove<DirtySpotActor>()!.Object);
            Host.Step(30);
        }
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(2, 2)]
    [InlineData(5, 5)]
    public void The_first_place_is_held_and_decorated(int won, int justWon)
    {
        ComeHome(won, justWon);
        Learn($"deco{won}");
        Assert.True(TutorialData.IsDecoTutorialCompleted());
        Assert.Equal("meadow_bench", Player.Inventory.Decos.Last().Id);
        Assert.Empty(Logged);
    }
}
