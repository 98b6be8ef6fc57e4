/*
 * Tests how Pace turns the passing of time into game steps, sixty a second, on displays of
 * different speed. Nothing really waits: _time moves only when a test passes time, by the work of
 * a frame, the wait of a display or the sleep that Rest asks for. BeginFrame then says how many
 * steps are due. After makes one such round with a given time, Frame one with work and sleep, and
 * Frames a whole run of a wavering display.
 */
namespace Zorpa.Engine.Tests;

public sealed class PaceTests
{
    private readonly SteppedTime _time = new();

    [Theory]
    [InlineData(59.0)]
    [InlineData(59.94)]
    [InlineData(60.0)]
    [InlineData(60.3)]
    [InlineData(61.0)]
    public void Near_sixty_every_frame_is_one_step(double display)
    {
        var pace = new Pace(_time, display, isHeldBack: true);
        // Close to sixty, evenness wins over exact speed: at 59 a minute has 3540 steps instead of
        // 3600.
        Assert.All(Frames(pace, display, seconds: 60, wavering: 0.3), steps => Assert.Equal(1, steps));
    }

    [Theory]
    [InlineData(30.0, 2, 2)]
    [InlineData(50.0, 1, 2)]
    [InlineData(75.0, 0, 1)]
    [InlineData(120.0, 0, 1)]
    [InlineData(143.9, 0, 1)]
    [InlineData(240.0, 0, 1)]
    public void Other_displays_get_sixty_steps_a_second_evenly(double display, int fewest, int most)
    {
        var pace = new Pace(_time, display, isHeldBack: true);
        var steps = Frames(pace, display, seconds: 60, wavering: 0.2);
        // Here the speed counts: 3600 steps a minute, give or take 10, with the steps of a frame
        // kept within their bounds.
        Assert.InRange(steps.Sum(), 60 * 60 - 10, 60 * 60 + 10);
        Assert.All(steps, one => Assert.InRange(one, fewest, most));
    }

    [Theory]
    [InlineData(60.0, 40.0)]
    [InlineData(60.0, 30.0)]
    [InlineData(144.0, 60.0)]
    public void A_display_other_than_it_says_does_not_change_the_speed_of_the_game(double said, double real)
    {
        var pace = new Pace(_time, said, isHeldBack: true);
        // At 40 real frames a second, 2400 frames must still bring about 3600 steps, one and a
        // half on average.
        Assert.InRange(Frames(pace, real, seconds: 60, wavering: 0.1).Sum(), 60 * 60 * 0.98, 60 * 60 * 1.02);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_the_display_holds_nothing_back_the_program_sleeps_until_the_next_frame(bool promised)
    {
        var pace = new Pace(_time, 144, promised);
        var work = TimeSpan.FromMilliseconds(2);
        // The display is said to hold back, or not, but no time ever passes for it here. Twenty
        // frames let the pace find that out before it is measured.
        for (var frame = 0; frame < 20; frame++) Frame(pace, work);

        var begin = _time.GetTimestamp();
        for (var frame = 0; frame < 600; frame++) Assert.Equal(1, Frame(pace, work));
        // 600 frames of one step last 10 seconds, so the sleep fills up the 2 ms of work to a
        // sixtieth of a second.
        Assert.Equal(10, _time.GetElapsedTime(begin).TotalSeconds, 0.02);
    }

    [Fact]
    public void A_missed_frame_is_caught_up_and_a_stall_is_not()
    {
        var pace = new Pace(_time, 60, isHeldBack: true);
        // Two frames' time gives two steps, but 400 frames' time gives just one, so the game does
        // not race after a stall.
        Assert.Equal([1, 1, 2, 1, 1, 1], new[] { 0, 1, 2, 1, 400, 1 }.Select(frames => After(pace, frames / 60.0)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Fewer_pictures_leave_the_game_as_fast_as_it_was(bool isHeldBack)
    {
        var pace = new Pace(_time, 60, isHeldBack);
        pace.BeginFrame();
        for (var picture = 0; picture < 300; picture++)
        {
            _time.Pass(TimeSpan.FromMilliseconds(2));
            if (isHeldBack) _time.Pass(UntilNextFrame());
            _time.Pass(pace.Rest(mostPictures: 30));
            var steps = pace.BeginFrame();
            // At 30 pictures a second two steps belong to each picture; the first is left out
            // while the rhythm settles.
            if (picture > 0) Assert.Equal(2, steps);
        }

        TimeSpan UntilNextFrame()
        {
            var frames = _time.GetElapsedTime(0).TotalSeconds * 60;
            // The way to the next full sixtieth: after 2 ms, 0.12 of a frame has gone and 0.88 /
            // 60 s is left. Exactly on the beat it is zero.
            return TimeSpan.FromSeconds((Math.Ceiling(frames) - frames) / 60);
        }
    }

    [Theory]
    [InlineData(60.0)]
    [InlineData(144.0)]
    public void While_nothing_has_to_be_shown_the_program_sleeps_from_step_to_step(double display)
    {
        var pace = new Pace(_time, display, isHeldBack: true);
        for (var frame = 0; frame < 20; frame++) After(pace, 1 / display);
        var (begin, steps) = (_time.GetTimestamp(), 0);
        for (var frame = 0; frame < 600; frame++)
        {
            _time.Pass(TimeSpan.FromMilliseconds(1));
            // The sleep goes by steps and not by the display, so 600 rounds last 10 seconds at 144
            // as well.
            steps += After(pace, pace.Rest(isShown: false).TotalSeconds);
        }
        Assert.Equal(10, _time.GetElapsedTime(begin).TotalSeconds, 0.05);
        Assert.InRange(steps, 598, 602);
    }

    private int After(Pace pace, double seconds)
    {
        _time.Pass(TimeSpan.FromSeconds(seconds));
        return pace.BeginFrame();
    }

    private int Frame(Pace pace, TimeSpan work)
    {
        var steps = pace.BeginFrame();
        _time.Pass(work);
        // Rest comes after the work has passed, since only what is left of the frame may be slept.
        _time.Pass(pace.Rest());
        return steps;
    }

    /// <summary>Frames of a display whose moments, as the program sees them, waver by a share of a frame.</summary>
    private List<int> Frames(Pace pace, double display, int seconds, double wavering)
    {
        // A fixed seed makes the wavering the same in each run.
        var chance = new Random(7);
        var steps = new List<int>();
        var seen = 0.0;
        pace.BeginFrame();
        for (var frame = 1; frame <= seconds * display; frame++)
        {
            // The wavering is measured from the ideal moment and does not add up. It must stay
            // below 0.5, or a frame could come before the one ahead of it.
            var next = (frame + wavering * (chance.NextDouble() * 2 - 1)) / display;
            steps.Add(After(pace, next - seen));
            seen = next;
        }
        return steps;
    }
}
