using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Somebody who sees a stage for the first time, and does what its lesson shows.</summary>
public sealed class LessonTests : RealServerTest
{
    public LessonTests() : base(new Backend.ServerSettings { IsForDevelopers = true })
    {
        Localizator.PreInit();
        SignIn();
        AppDirector.Player!.LastCompleteSequenceTutorialId = 0;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(13)]
    [InlineData(14)]
    [InlineData(16)]
    [InlineData(17)]
    [InlineData(18)]
    [InlineData(19)]
    [InlineData(20)]
    [InlineData(22)]
    [InlineData(23)]
    [InlineData(25)]
    [InlineData(26)]
    [InlineData(27)]
    [InlineData(28)]
    [InlineData(30)]
    [InlineData(32)]
    [InlineData(33)]
    public void Whoever_follows_the_hand_comes_to_the_end(int stage)
    {
        StageManager.SetStageInfo(stage);
        StageManager.RequestStageBalanceInfo(() => HomeEntryPopup.RequestStageStart(_ => Assert.Fail("The stage is refused.")));
        Assert.True(Host.StepUntil(() => Game.HasInstance() && InGameTutorialManager.IsBusy), $"There is no lesson. {string.Join('\n', Logged)}");
        var steps = 0;
        while (InGameTutorialManager.IsBusy)
        {
            Assert.True(steps < 8, $"It never ends. {string.Join('\n', Logged)}");
            Assert.True(Host.StepUntil(() => !InGameTutorialManager.IsBusy || View is { IsAwaiting: true }), $"It hangs after {steps} steps. {string.Join('\n', Logged)}");
            if (!InGameTutorialManager.IsBusy) break;
            Host.Step(30);
            Host.Tap(Pointed ?? Host.Display.Size / 2);
            steps++;
            Host.Step(10);
        }
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
        Assert.Equal("", string.Join('\n', Logged));
    }

    private TutorialView? View => Host.Scenes.Find<TutorialView>();

    private Vector2? Pointed => Host.Scenes.FindNamed("UIHandHolder") is { } hand ? Camera.Main!.WorldToScreen(hand.Transform.Position) : null;
}
