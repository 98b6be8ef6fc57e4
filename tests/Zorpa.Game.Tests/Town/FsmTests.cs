/*
 * Checks how BaseFsm changes, stops and restarts its states, using a small machine that notes
 * "name 1" when a state begins and "name 2" when it gets past its first yield. Make hands the
 * machine the list of the test, so the order of the notes tells which states began and which were
 * cut short.
 */
using System.Collections;

namespace Zorpa.Tests;

public sealed class FsmTests : GameTest
{
    private readonly List<string> _heard = [];

    /// <summary>However many are asked for at once, and from within what begins, only the last one goes on.</summary>
    [Theory]
    [InlineData("wave", "wave 1, wave 2")]
    [InlineData("wave wave", "wave 1, wave 1, wave 2")]
    [InlineData("torn", "torn 1, wave 1, sit 1, sit 2")]
    [InlineData("sit torn wave", "sit 1, torn 1, wave 1, sit 1, wave 1, wave 2")]
    [InlineData("late", "late 1, sit 1, sit 2")]
    [InlineData("hasty", "sit 1, sit 2")]
    public void The_last_state_that_was_asked_for_wins(string asked, string heard)
    {
        var fsm = Make();
        // The state "rest" waits before it notes anything, so what is heard comes from the states
        // asked for.
        fsm.PlayFsm("rest");
        // A new state runs to its first yield within the call. For "sit torn wave", torn asks for
        // wave and then sit, so "wave 1, sit 1" is noted before the outer wave replaces that sit
        // and alone reaches its 2.
        foreach (var state in asked.Split(' ')) fsm.ChangeState(state);
        Host.Step(10);
        Assert.Equal(heard, string.Join(", ", _heard));
    }

    [Fact]
    public void It_can_be_started_again_after_an_error()
    {
        var fsm = Make();
        fsm.PlayFsm("broken");
        Host.Step(2);
        Assert.Single(Logged);
        fsm.PlayFsm("wave");
        fsm.StopFsm();
        // After StopFsm a change of state starts nothing; only PlayFsm does.
        fsm.ChangeState("sit");
        Host.Step(2);
        Assert.Equal(["wave 1"], _heard);
    }

    [Fact]
    public void It_ends_with_whom_it_moves()
    {
        var fsm = Make();
        fsm.PlayFsm("wave");
        fsm.Object.DestroyNow();
        // A destroyed machine must ignore even a fresh start, and the wave it was in never reaches
        // its second note.
        fsm.PlayFsm("sit");
        Host.Step(10);
        Assert.Equal(["wave 1"], _heard);
    }

    private Machine Make()
    {
        var fsm = new SceneObject("Somebody").Add<Machine>();
        fsm.Heard = _heard;
        return fsm;
    }

    private sealed class Machine : BaseFsm
    {
        public List<string> Heard { get; set; } = [];

        protected override IEnumerable<IEnumerator> Fsm()
        {
            var state = CurrentState;
            // Asks for another state before this one has been handed over. The body of Do runs
            // only when it is stepped, so the replaced "hasty" notes nothing.
            if (state == "hasty") ChangeState("sit");
            yield return Do(state);
        }

        private IEnumerator Do(string state)
        {
            if (state == "rest") yield return Wait.Seconds(100);
            if (state == "broken") throw new InvalidOperationException("Ouch!");
            Heard.Add($"{state} 1");
            if (state == "torn")
            {
                // The second request overtakes the first: wave gets as far as "wave 1", sit runs
                // to its end, and "torn 2" is never noted.
                ChangeState("wave");
                ChangeState("sit");
            }
            yield return null;
            if (state == "late")
            {
                ChangeState("sit");
                yield return null;
            }
            Heard.Add($"{state} 2");
        }
    }
}
