/*
 * Rehearses a stage beside the player's game and checks that it ends, can be broken off and
 * reports its own failure. Rehearsal.End is the task that the tests watch while they step the
 * host.
 */
namespace Zorpa.Tests;

public sealed class RehearsalTests : GameTest
{
    [Fact]
    public void A_stage_is_rehearsed_to_its_end_beside_the_players_game()
    {
        using var rehearsal = new Rehearsal(Host);
        Assert.True(Host.StepUntil(() =>
        {
            Host.Track(rehearsal.End);
            return rehearsal.End.IsCompletedSuccessfully;
        }));
        Host.Step();
        Assert.Empty(Logged);
        // The rehearsed stage must leave no game instance behind.
        Assert.False(Game.HasInstance());
    }

    [Fact]
    public void The_program_need_not_wait_for_its_end()
    {
        var rehearsal = new Rehearsal(Host);
        rehearsal.Dispose();
        // Breaking off counts as a proper end, so whoever waits for it gets no exception.
        Assert.True(rehearsal.End.IsCompletedSuccessfully);
    }

    [Fact]
    public void Why_a_stage_could_not_be_rehearsed_is_told()
    {
        using var host = new Host(new HostSettings { ContentFolder = "nowhere" });
        var warnings = new List<string>();
        host.Log.Written += (_, text) => warnings.Add(text);
        using var rehearsal = new Rehearsal(host);
        // Would throw if the task had failed; the missing content folder is told as a warning
        // instead.
        rehearsal.End.GetAwaiter().GetResult();
        host.Step();
        Assert.Contains("couldn't be rehearsed", Assert.Single(warnings));
    }
}
