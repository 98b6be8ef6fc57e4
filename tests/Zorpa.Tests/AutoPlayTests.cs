/*
 * Checks how AutoPlayCommand turns words into stage names, and that words it cannot use end in a
 * UsageException whose message says what was wrong.
 */
namespace Zorpa.Tests;

public sealed class AutoPlayTests
{
    /// <summary>
    /// A bare number or range falls under main, and a range includes both ends, so "3-5" gives
    /// main/3, main/4 and main/5.
    /// </summary>
    [Theory]
    [InlineData("5", "main/5")]
    [InlineData("3-5", "main/3 main/4 main/5")]
    [InlineData("extra/9-10", "extra/9 extra/10")]
    [InlineData("showroom/board", "showroom/board")]
    public void Stages_are_named_alone_or_in_a_row(string words, string stages) =>
        Assert.Equal(stages.Split(' '), AutoPlayCommand.Names(words));

    [Theory]
    [InlineData("board")]
    [InlineData("5-3")]
    [InlineData("3-4-5")]
    public void What_names_no_stage_is_told(string words) =>
        Assert.Contains("is no stage", Assert.Throws<UsageException>(() => AutoPlayCommand.Names(words)).Message);

    [Fact]
    public async Task Who_names_a_player_that_there_is_not_reads_who_there_is()
    {
        var fault = await Assert.ThrowsAsync<UsageException>(() => new AutoPlayCommand().Run(["3", "--player", "foo"]));
        Assert.Equal("--player takes casual, learning, learned; \"foo\" is something else.", fault.Message);
    }
}
