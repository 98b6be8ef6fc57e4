using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Somebody taps everywhere and looks away at any moment, while the stage is decided now and then.</summary>
public sealed class RestlessPlayerTests : WholeStageTest
{
    /// <summary>What leads on from all that can be open, the most urgent first.</summary>
    private static readonly string[] WaysOn = ["Ok", "Start", "Restart", "Continue", "Close", "Back", "Next"];

    private readonly List<string> _done = [];

    [Theory]
    [InlineData(8)]
    [InlineData(45)]
    [InlineData(48)]
    [InlineData(65)]
    [InlineData(95)]
    [InlineData(169)]
    public void Whatever_happened_the_player_can_go_on(int seed)
    {
        var chance = new Random(seed);
        Choose();
        Assert.True(Host.StepUntil(() => SceneManager.IsIngameScene));
        // The title is for those who were away for half an hour.
        Host.Scenes.Loaded += (scene, _) => Assert.NotEqual(Scene.OSTREL_SCENE, scene.Name);
        for (var i = 0; i < 40; i++)
        {
            Host.Step(chance.Next(chance.Next(1, 120)));
            Act(chance);
        }

        for (var (shots, seconds) = (0, 0); shots < 3; seconds++)
        {
            Assert.True(seconds < 60, $"Nothing goes on in {(Game.HasInstance() ? Game.Cycle.CurrentCycleName : SceneManager.GetCurrentSceneName())} after {string.Join(", ", _done)}.");
            if (!GoOn() && Shot.IsAwaited && Shoot()) shots++;
            Host.Step(Clock.StepsPerSecond);
        }
        Assert.Empty(Logged);
    }

    private void Act(Random chance)
    {
        switch (chance.Next(10))
        {
            case < 4: Tap(new Vector2(chance.Next(640), chance.Next(1136))); break;
            case 4 or 5 when Host.Scenes.FindAll<Button>() is { Count: > 0 } buttons: Tap(buttons[chance.Next(buttons.Count)]); break;
            // At home it leads out of the game.
            case 6 when !SceneManager.IsHomeScene: Do("back", Host.PressBack); break;
            case 7: Do("away", Host.Pause); break;
            case 8: Do("here", () => Host.ChangeFocus(true)); break;
            case 9 when Shot.IsAwaited: Do("decided", chance.Next(3) switch { 0 => Game.Cycle.GoWin, 1 => Game.Cycle.GoLose, _ => Game.Cycle.GoContinue }); break;
        }
    }

    private void Tap(Vector2 point) => Do($"{point}", () => Host.Tap(point));

    private void Tap(Button button) => Do(button.Object.Name, () => Host.Tap(button.Object));

    private void Do(string what, Action action)
    {
        _done.Add(what);
        action();
    }

    /// <summary>Answers whatever is open, and leaves the town again.</summary>
    private bool GoOn()
    {
        var isAnswered = Host.Scenes.FindAll<Button>()
            .Where(button => WaysOn.Contains(button.Object.Name))
            .OrderBy(button => Array.IndexOf(WaysOn, button.Object.Name))
            .Any(button => Host.Tap(button.Object) == button.Object);
        if (!isAnswered && IsAtHome) BeginStage();
        return isAnswered;
    }

    private bool Shoot()
    {
        Shot.Make();
        return Host.StepUntil(() => !Shot.IsAwaited, 3);
    }
}
