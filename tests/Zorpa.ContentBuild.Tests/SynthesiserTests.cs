/*
 * Measures the synthesiser's samples directly, without building bundles. Instruments come from the
 * instruments.json beside the test program; the loudness measure is checked against a tone of
 * known level, and short scores are read and played to examine where a loop begins and whether its
 * ends meet. The score tests share the helper Play, whose tempo of 120 makes a bar last two
 * seconds.
 */
using System.Text;

namespace Zorpa.ContentBuild.Tests;

public sealed class SynthesiserTests
{
    private static readonly Orchestra Orchestra = RelaxedJson.Read<Orchestra>(Source("instruments.json"));

    /// <summary>
    /// The names are taken from the file, so a new instrument is tested without a change here.
    /// </summary>
    public static TheoryData<string> Instruments => [.. Orchestra.Instruments.Keys];

    /// <summary>Otherwise no part could be swapped for another one in a score.</summary>
    [Theory]
    [MemberData(nameof(Instruments))]
    public void All_instruments_are_equally_loud(string name)
    {
        var instrument = Orchestra.Find(name);
        // Each instrument plays its own note, and the dice start from its name, so a run can be
        // repeated.
        var note = instrument.Play(new Stroke(Acoustics.Frequency(Pitch.Parse(instrument.Note)), 0.7, 0.5), new Dice(name));
        // Noise never comes twice the same.
        Assert.Equal(-20, Loudness.OfEffect(note), instrument.Layers[0].Make == "noise" ? 1.5 : 0.5);
    }

    [Fact]
    public void Loudness_is_measured_as_broadcasters_do()
    {
        // Three seconds of a sine with a peak of 0.1, which is 20 dB below full scale. Played on
        // both sides it measures -20, and an effect with its single side must give the same.
        var tone = Enumerable.Range(0, 3 * Sound.Rate).Select(i => 0.1 * Math.Sin(2 * Math.PI * 997 * i / Sound.Rate)).ToArray();
        Assert.Equal(-20, Loudness.OfMusic(tone, tone), 0.05);
        Assert.Equal(-20, Loudness.OfEffect(tone), 0.05);
    }

    [Fact]
    public void What_rings_at_the_end_of_a_loop_goes_on_at_its_beginning()
    {
        // Eight steps at tempo 120 are four beats of half a second, hence two seconds. C5 comes
        // near the end, so sound in the first samples, where the score rests, can only be ringing
        // carried round.
        var piece = Play("section a", "harmony | C |", "box f | . . . . . . C5 - |", "order a");
        Assert.Equal((2 * Sound.Rate, 0), (piece.Sides[0].Length, piece.LoopStart));
        foreach (var side in piece.Sides)
        {
            Assert.InRange(side[..1000].Max(), 0.01, 0.5);
            // Ringing is smooth, so its change of change hardly changes, unless there is a seam.
            double[] round = [.. side[^1000..], .. side[..1000]];
            // Each pass takes differences and shortens the row by one. The seam lies between
            // samples 999 and 1000, so after three passes it shows at 997 to 999, within the range
            // that is compared with the stretch well before it.
            for (var i = 0; i < 3; i++) round = [.. round.Zip(round.Skip(1), (one, next) => next - one)];
            Assert.True(round[990..1000].Max(Math.Abs) < 1.5 * round[..900].Max(Math.Abs));
        }
    }

    [Fact]
    public void The_loop_begins_on_the_beat_after_its_opening()
    {
        var piece = Play(
            "section a", "harmony | C |", "block f | x . . . . . . . |",
            "section b", "harmony | C | C |", "block f | x . . . . . . . | . . . . . . . . |",
            "once a", "order b");
        // The opening is one bar, two seconds, and the repeated part two bars, four seconds.
        var (side, start, round) = (piece.Sides[0], 2 * Sound.Rate, 4 * Sound.Rate);
        Assert.Equal(side.Length - round, piece.LoopStart);
        // Joins the piece and one more round, as a player would, so the second beat is heard
        // across the jump back.
        double[] heard = [.. side, .. side[piece.LoopStart!.Value..]];
        foreach (var beat in new[] { start, start + round })
        {
            // Near silence until 20 samples before the beat and a clear knock within 200 after it:
            // a loop point that is off would fail one of the two.
            Assert.True(heard[(beat - 2000)..(beat - 20)].Max(Math.Abs) < 0.001);
            Assert.True(heard[beat..(beat + 200)].Max(Math.Abs) > 0.05);
        }
    }

    private static Recording Play(params string[] lines)
    {
        // Both parts have loose=0, since the tests look for beats at exact samples.
        string[] all = ["tempo 120", "part box musicbox loose=0", "part block woodblock loose=0", .. lines];
        var score = new SourceFile("test", "test.score", Encoding.UTF8.GetBytes(string.Join('\n', all)));
        return Music.Play(ScoreReader.Read(score), Orchestra);
    }

    private static SourceFile Source(string name) =>
        new(name, name, File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "sounds", name)));
}
