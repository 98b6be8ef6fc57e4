/*
 * Plays from the title through one won stage into the next. The test moves on by waiting for a
 * state with Reach, then acting through Tap or Shot. Whatever the game logs on the way fails the
 * test at its end.
 */
namespace Zorpa.Tests;

/// <summary>The whole program as a player meets it: only taps, and the real server.</summary>
public sealed class JourneyTests : LocalServerTest
{
    [Fact]
    public void A_player_wins_a_stage_and_begins_the_next()
    {
        Host.Scenes.Load(Scene.OSTREL_SCENE);
        Reach(() => SceneManager.IsOstrelScene, "the title");
        ComeIn(until: () => IsAtHome);
        BeginStage();
        Reach(() => Shot.IsAwaited, "the first shot");
        Assert.True(CanBeHeard(SoundManager.BGM_INGAME));
        var stage = StageManager.GetStageNum();

        for (var shots = 0; !UIManager.IsActivated<StageClearPopup>(); shots++)
        {
            Assert.True(shots < 60, "The stage doesn't end.");
            Shot.Make();
            // A shot ends in one of three ways: the next shot is awaited, the stage is won, or the
            // player is asked whether to continue. The last is accepted, so the loop goes on until
            // the win.
            Reach(() => Shot.IsAwaited || UIManager.IsActivated<StageClearPopup>() || UIManager.IsActivated<ContinuePopup>(), $"what follows shot {shots}");
            if (UIManager.IsActivated<ContinuePopup>()) Tap<ContinuePopup>("Normal");
        }
        Host.Step(300);
        Tap<StageClearPopup>("Next");
        Reach(UIManager.IsActivated<HomeEntryPopup>, "the next stage's popup");
        Host.Step(60);
        Tap<HomeEntryPopup>("Start");
        Reach(() => !UIManager.IsActivated<HomeEntryPopup>() && Shot.IsAwaited, "the next stage");
        Assert.Equal(stage + 1, Game.StageBalanceInfo.StageBalance.StageNo);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// The answer is read right after the call, so the callback counts only if PlaySfx runs it
    /// before returning.
    /// </summary>
    private static bool CanBeHeard(string sound)
    {
        var isHeard = false;
        SoundManager.PlaySfx(sound, _ => isHeard = true);
        return isHeard;
    }

    /// <summary>
    /// The wait is evaluated before the message, so the message includes what was logged meanwhile.
    /// </summary>
    private void Reach(Func<bool> condition, string what) =>
        Assert.True(Host.StepUntil(condition), $"Never came: {what}. {string.Join('\n', Logged)}");

    private void Tap<T>(string button) where T : BaseUI => Host.Tap(UIManager.GetUI<T>()!.Object.FindNamed(button)!);
}
