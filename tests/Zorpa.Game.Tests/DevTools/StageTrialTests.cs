namespace Zorpa.Tests;

public sealed class StageTrialTests
{
    private static HostSettings Settings => new() { Assemblies = [typeof(Game).Assembly] };

    [Fact]
    public void A_stage_is_won_by_itself_and_a_seed_repeats_the_game()
    {
        var won = Enumerable.Range(1, 20).Select(seed => Play("main/3", seed)).First(game => game.IsWon);
        Assert.Equivalent(won, Play("main/3", won.Seed), strict: true);
        Assert.True(won is { Turns: > 1, LongestCombo: > 0, Fault: null } && won.Waves.Count == won.Turns - 1 && won.Waves.Min() > 0.5, won.ToString());
    }

    [Fact]
    public void What_goes_wrong_is_told_once_with_the_seed_that_repeats_it()
    {
        var report = StageReport.Make(Settings, "main/none", runs: 3);
        Assert.False(report.IsSound);
        Assert.Equal("main/none went wrong 3 times, first with --seed 1: There is no stage \"main/none\" in content/stages.", report.ToString());
    }

    [Fact]
    public void A_stage_that_nobody_wins_is_not_sound()
    {
        PlayedGame lost = new(1, IsWon: false, BallsLeft: 0, Turns: 20, LongestCombo: 4, Waves: [.. Enumerable.Range(1, 20)]), won = lost with { IsWon = true, BallsLeft = 3 };
        Assert.False(new StageReport("main/3", [lost, lost]).IsSound);
        Assert.False(new StageReport("main/3", [won, lost with { Fault = "The game doesn't end." }]).IsSound);
        var report = new StageReport("main/3", [won, lost, won with { BallsLeft = 6 }, lost]);
        Assert.True(report.IsSound);
        Assert.Equal(
            "main/3   won  50 %   balls left  4.5   turns 20.0   longest combo  4   longest of 20 waves 19.0 s, of all 20.0 s", report.ToString());
    }

    [Fact]
    public void A_game_tidies_up_nothing_but_its_own_folder()
    {
        var players = Directory.CreateTempSubdirectory("zorpa").FullName;
        new StageTrial(Settings with { StorageFolder = players }, "main/3", seed: 1).Dispose();
        Assert.True(Directory.Exists(players));
        Directory.Delete(players);
    }

    /// <summary>A boss doesn't wait for whoever plays, so it must not be fought faster than people can.</summary>
    [Fact]
    public void A_boss_is_fought_at_the_speed_of_a_person()
    {
        using var trial = new StageTrial(Settings, "main/30", seed: 1);
        List<double> shots = [];
        trial.Shooting += _ => shots.Add(Host.Current.Clock.GameTime);
        var game = trial.Play();
        Assert.Null(game.Fault);
        Assert.True(shots.Zip(shots.Skip(1), (one, next) => next - one).Min() > 2);
    }

    private static PlayedGame Play(string stage, int seed)
    {
        using var trial = new StageTrial(Settings, stage, seed);
        return trial.Play();
    }
}
