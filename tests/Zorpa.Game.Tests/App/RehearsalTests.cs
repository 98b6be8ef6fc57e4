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
        Assert.False(Game.HasInstance());
    }

    [Fact]
    public void The_program_need_not_wait_for_its_end()
    {
        var rehearsal = new Rehearsal(Host);
        rehearsal.Dispose();
        Assert.True(rehearsal.End.IsCompletedSuccessfully);
    }
}
