/*
 * Lets stages play themselves through StageTrial and checks the single games, and the reports that
 * StageReport makes of many. A trial takes settings, a stage, a seed and perhaps a visitor; Play
 * runs the game to its end and returns the result, with a Fault instead of an exception when
 * something goes wrong. Some tests listen to Shooting and Casting, which must be attached before
 * Play. Each trial is disposed of after use.
 */
namespace Zorpa.Tests;

public sealed class StageTrialTests
{
    private static HostSettings Settings => new() { Assemblies = [typeof(Game).Assembly] };

    [Fact]
    public void A_stage_is_won_by_itself_and_a_seed_repeats_the_game()
    {
        // Select is lazy, so no seed is played beyond the first that wins; if none of the 20 does,
        // First throws.
        var won = Enumerable.Range(1, 20).Select(seed => Play("main/3", seed)).First(game => game.IsWon);
        Assert.Equivalent(won, Play("main/3", won.Seed), strict: true);
        // A won game has one wave fewer than turns: 8 turns leave 7 waves.
        Assert.True(won is { Turns: > 1, LongestCombo: > 0, Fault: null } && won.Waves.Count == won.Turns - 1 && won.Waves.Min() > 0.5, won.ToString());
    }

    [Fact]
    public void What_goes_wrong_is_told_once_with_the_seed_that_repeats_it()
    {
        // All three runs fail alike, and the report makes one sentence of them, with their number
        // and the first seed.
        var report = StageReport.Make(Settings, "main/none", runs: 3);
        Assert.False(report.IsSound);
        Assert.Equal("main/none went wrong 3 times, first with --seed 1: There is no stage \"main/none\" in content/stages.", report.ToString());
    }

    [Fact]
    public void A_stage_that_nobody_wins_is_not_sound()
    {
        PlayedGame lost = new(1, IsWon: false, BallsLeft: 0, Turns: 20, LongestCombo: 4, Waves: [.. Enumerable.Range(1, 20)]), won = lost with { IsWon = true, BallsLeft = 3 };
        Assert.False(new StageReport("main/3", [lost, lost]).IsSound);
        // One win is not enough when another game has a fault.
        Assert.False(new StageReport("main/3", [won, lost with { Fault = "The game doesn't end." }]).IsSound);
        var report = new StageReport("main/3", [won, lost, won with { BallsLeft = 6 }, lost]);
        Assert.True(report.IsSound);
        // Two of four games are won, 50 %. Balls left count won games only: (3 + 6) / 2 = 4.5. The
        // 80 waves last 1 to 20 s, four times over; 19 of every 20, that is 76, take 19 s or less,
        // and the longest takes 20 s.
        Assert.Equal(
            "main/3   won  50 %   balls left  4.5   turns 20.0   longest combo  4   longest of 20 waves 19.0 s, of all 20.0 s", report.ToString());
    }

    [Fact]
    public void A_game_tidies_up_nothing_but_its_own_folder()
    {
        var players = Directory.CreateTempSubdirectory("zorpa").FullName;
        // Disposed of without a game: a folder handed in by the caller must outlive the trial.
        new StageTrial(Settings with { StorageFolder = players }, "main/3", seed: 1).Dispose();
        Assert.True(Directory.Exists(players));
        Directory.Delete(players);
    }

    [Theory]
    [InlineData("pesko_basic", 7)]
    [InlineData("fenlo_basic", 7)]
    [InlineData(null, null)]
    public void A_visitor_casts_its_skill_once_as_soon_as_it_can(string? visitor, int? turn)
    {
        using var trial = new StageTrial(Settings, "main/8", seed: 1, visitor: visitor);
        var turns = 0;
        List<int> casts = [];
        trial.Shooting += _ => turns++;
        // Notes how many shots had gone before the cast, so a list of just 7 means one cast, after
        // the seventh shot.
        trial.Casting += () => casts.Add(turns);
        Assert.Null(trial.Play().Fault);
        Assert.Equal(turn is { } expected ? [expected] : [], casts);
        Assert.Equal(visitor is not null, Game.Character.IsUsed);
    }

    [Fact]
    public void Who_asks_for_a_visitor_that_there_is_not_reads_who_there_is()
    {
        // Only the beginning of a name: it isn't completed, but the fault lists the names to
        // choose from.
        using var trial = new StageTrial(Settings, "main/3", seed: 1, visitor: "istel");
        Assert.Matches("There is no character \"istel\"; take one of .*istel_skater", trial.Play().Fault);
    }

    /// <summary>Neither a boss nor time that stands still waits for whoever plays, so nobody may be faster than people.</summary>
    [Theory]
    [InlineData("main/30", false)]
    [InlineData("main/3", true)]
    public void What_does_not_wait_is_played_at_the_speed_of_a_person(string stage, bool isTimeStopped)
    {
        using var trial = new StageTrial(Settings, stage, seed: 1);
        List<double> shots = [];
        trial.Shooting += _ =>
        {
            // Time is stopped at the first shot, so the shots after it are played while it stands
            // still.
            if (isTimeStopped && shots.Count == 0) Game.Character.StartTimePhase(600, SkillPhaseType.TimeStop);
            shots.Add(Host.Current.Clock.GameTime);
        };
        var game = trial.Play();
        Assert.Null(game.Fault);
        // Pairs each shot with the next: shots at 1, 4 and 9 give gaps of 3 and 5, and the
        // smallest gap must be above 2.
        Assert.True(shots.Zip(shots.Skip(1), (one, next) => next - one).Min() > 2);
    }

    private static PlayedGame Play(string stage, int seed)
    {
        using var trial = new StageTrial(Settings, stage, seed);
        return trial.Play();
    }
}
