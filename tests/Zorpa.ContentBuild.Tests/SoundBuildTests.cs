/*
 * Builds instruments, effects, a song and banks, then plays events and inspects the files that
 * come of it. The constructor writes a complete and valid set before each test; a test builds it
 * as it is or first swaps one piece of text. Banks name sounds, sounds name instruments, so one
 * change can reach several output files, and two tests pin down which. Others load whole, cut and
 * damaged banks from streams, where the answer comes in two stages: at once from Load and later
 * from its callback.
 */
namespace Zorpa.ContentBuild.Tests;

public sealed class SoundBuildTests : TinyContent
{
    /// <summary>
    /// Stays on one line, since the line numbers expected below count on it.
    /// </summary>
    private const string Tap = """{ "group": "small", "layers": [{ "play": "bell", "note": "C5", "for": 0.1 }] }""";

    /// <summary>
    /// A bar has 8 steps. The opening is one bar and is played once, the dance has two bars. Tests
    /// replace pieces of this text literally, so a change here can also change their rows and line
    /// numbers.
    /// </summary>
    private const string Song = """
        tempo 240
        part bell bell loose=0
        section opening
        harmony | C |
        bell f | C5 . . . . . . . |
        section dance
        harmony | C | Am |
        bell f>p | 1 . . 3 . . . . | . . . . . . . 2 |
        once opening
        order dance
        """;

    /// <summary>
    /// xUnit makes a new object for each test, so no test sees what another one wrote.
    /// </summary>
    public SoundBuildTests()
    {
        Write("sounds/instruments.json", """
            {
              "room": {
                "last": 0.2, "dull": 0.3, "wait": 0.006, "lines": [74, 90, 106, 121, 137, 154, 174, 197],
                "blurLeft": [8, 12], "blurRight": [9, 13], "blur": 0.65, "high": 200, "low": 6500
              },
              "instruments": {
                "bell": { "gain": -10, "layers": [{ "make": "bar", "partials": [[1, 0, 0.5], [3, -10, 0.2]] }] }
              }
            }
            """);
        WriteEffects(Tap);
        Write("sounds/song.score", Song);
        // A star stands for the steps of an effect: note_* becomes one event for each pop, while
        // any is a single event over all of them.
        Write("sounds/banks.json", """{ "Ui": { "click": "tap", "note_*": "pop_*", "any": "pop_*", "row": { "climb": "pop_*" } }, "Music": { "theme": "song" } }""");
    }

    [Fact]
    public void Events_play_the_sounds_that_their_bank_names()
    {
        Build();
        var host = Open();
        var sounds = host.Sounds;
        sounds.Banks.Load("Ui");
        sounds.Banks.Load("Music");
        // One buffer serves all rounds, as each Fill writes over it.
        var heard = new float[8000];
        foreach (var name in new[] { "click", "note_1", "note_2", "any", "row", "theme" })
        {
            // Each event gets its own mixer, so its samples are judged apart from those of the
            // event before.
            var mixer = sounds.Connect();
            Assert.NotEqual(0u, sounds.Post(name));
            host.Step();
            mixer.Fill(heard);
            // Above 0.01 something is heard, and below 0.9 it stays clear of the limit of 1.
            Assert.InRange(heard.Max(), 0.01, 0.9);
            sounds.StopAll();
            // Lets the stopped sound die away before the next event is posted.
            host.Step(60);
        }
    }

    [Fact]
    public void Beside_each_bank_a_table_tells_its_events()
    {
        Build();
        Assert.Equal("Event\tID\tName\tSounds\n\t1\ttheme\tsong\n", Text("Music"));
        // Skips the heading and reads up to the first empty line. Rows begin with a tab, so the
        // name is at index 2, after an empty field and the number. Pop has two steps, which gives
        // note_1 and note_2.
        var names = Text("Ui").Split('\n').Skip(1).TakeWhile(line => line != "").Select(line => line.Split('\t')[2]);
        Assert.Equal(["any", "click", "note_1", "note_2", "row"], names);

        Write("sounds/banks.json", """{ "Ui": { "tap": "tap" } }""");
        Build();
        // The bank is gone from the source, so its table must not stay behind.
        Assert.Null(Root.Read("built/bundles/banks/Music.txt"));

        string Text(string bank) => System.Text.Encoding.UTF8.GetString(Root.Read($"built/bundles/banks/{bank}.txt")!);
    }

    [Fact]
    public void A_bank_can_come_from_anywhere_and_a_later_step_tells_whether_it_is_there()
    {
        Build();
        var host = Open();
        var told = new List<string>();
        var file = Root.Read("built/bundles/banks/ui")!;
        // The answer of Load tells whether the stream could be taken as a bundle, and the callback
        // whether a bank was in it. The sounds bundle passes the first and fails the second; the
        // half file is refused at once and its callback is not run.
        Assert.True(host.Sounds.Banks.Load("whole", new MemoryStream(file), done => told.Add($"whole {done}")));
        Assert.True(host.Sounds.Banks.Load("other", new MemoryStream(Root.Read("built/bundles/sounds")!), done => told.Add($"other {done}")));
        Assert.False(host.Sounds.Banks.Load("half", new MemoryStream(file[..^50]), done => told.Add($"half {done}")));
        // No callback may run within Load itself; they wait for the next step.
        Assert.Empty(told);
        host.Step();
        Assert.Equal(["whole True", "other False"], told);
        // Takes the first quoted word of each message, in the order of the two failures.
        Assert.Equal(["\"other\"", "\"half\""], Logged.Select(text => text.Split(' ').First(word => word.StartsWith('"'))).Select(word => word.TrimEnd('.')));
        // The failed loads leave the good bank in use.
        Assert.NotEqual(0u, host.Sounds.Post("click"));
    }

    /// <summary>Whoever downloads something new closes all bundles, and music is read beside the game.</summary>
    [Fact]
    public void Music_that_is_just_being_read_is_heard_although_its_bundle_closes()
    {
        Build();
        var host = Open();
        host.Sounds.Banks.Load("music");
        // The file is fetched while the bundle is open but read after Close, which is the order
        // that must work. Two sides mean that the song is in stereo.
        var song = host.Assets.Load<AssetFile>("music/song");
        host.Assets.Close();
        Assert.Equal(2, new Sound(song.ReadBytes()).Sides);
    }

    [Fact]
    public void A_damaged_bank_is_told_and_left_out()
    {
        Build();
        var host = Open();
        // The fixed seed makes a failure come back at the next run.
        var random = new Random(3);
        var file = Root.Read("built/bundles/banks/ui")!;
        for (var i = 0; i < 500; i++)
        {
            // Damages a copy, so each round starts from the whole bank. A random byte may equal
            // the old one or fall where it does no harm, so no single round has to fail: no
            // exception may escape, and some damage must be logged.
            var damaged = (byte[])file.Clone();
            for (var j = 0; j < 20; j++) damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
            host.Sounds.Banks.Load($"damaged{i}", new MemoryStream(damaged), _ => { });
        }
        Assert.NotEmpty(Logged);
    }

    [Fact]
    public void Only_a_sound_that_changed_is_played_anew()
    {
        Build();
        Assert.Empty(ChangedBy(() => { }));
        string[] lists = ["built/bundles/banks/music", "built/bundles/banks/ui"];
        // The cache entry of tap is rewritten and that of pop is not, though both play in the same
        // bundle. Both bank bundles change, even the one that does not name the sound.
        Assert.Equal([.. lists, "built/bundles/sounds", "built/index", "cache/sounds/tap"],
            ChangedBy(() => WriteEffects(Tap.Replace("C5", "E5"))));
        Assert.Equal([.. lists, "built/bundles/music", "built/index", "cache/music/song"],
            ChangedBy(() => Write("sounds/song.score", Song.Replace("f>p", "p"))));
        // Each bank's table is also written among the data tables. Changing only the banks touches
        // no cache, so no sound is played again, and the empty Music bank keeps its files.
        string[] tables = ["AssetAndroid/Sound/Music.txt", "AssetAndroid/Sound/Ui.txt"];
        Assert.Equal(["built/bundles/banks/Music.txt", "built/bundles/banks/Ui.txt", .. lists, .. tables.Select(name => $"built/data/{name}"), "built/index"],
            ChangedBy(() => Write("sounds/banks.json", """{ "Ui": { "tap": "tap" }, "Music": {} }""")));
    }

    [Theory]
    [InlineData("sounds/effects.json", "\"bell\"", "\"harp\"", 6, "instrument \"harp\"; there are bell")]
    [InlineData("sounds/effects.json", "\"group\": \"small\", \"steps\"", "\"group\": \"tiny\", \"steps\"", 7, "there are small")]
    [InlineData("sounds/effects.json", "\"harmonics\"", "\"harmony\"", 8, "harmony")]
    [InlineData("sounds/effects.json", "\"shape\": [[0, -60], [0.01, 0], [0.1, -60]]", "\"level\": 0", 7, "needs a shape")]
    [InlineData("sounds/instruments.json", "[[1, 0, 0.5], [3, -10, 0.2]]", "[[1, 0]]", 7, "three numbers")]
    [InlineData("sounds/instruments.json", "\"gain\": -10,", "\"gain\": -10, \"body\": [[235, 4]],", 7, "three numbers")]
    [InlineData("sounds/song.score", "part bell bell", "part bell harp", 1, "there are bell")]
    [InlineData("sounds/song.score", "| C |", "| H |", 4, "\"H\"")]
    [InlineData("sounds/song.score", "| C5 .", "| C5", 5, "7 steps instead of 8")]
    [InlineData("sounds/song.score", "order dance", "order waltz", 10, "opening, dance")]
    [InlineData("sounds/song.score", "bell f>p |", "bell f>p | . |", 6, "more bars")]
    [InlineData("sounds/banks.json", "\"song\"", "\"sang\"", 1, "no sound \"sang\"")]
    [InlineData("sounds/banks.json", "\"note_*\": \"pop_*\"", "\"note_*\": \"pip_*\"", 1, "no sound \"pip_*\"")]
    [InlineData("sounds/banks.json", "\"note_*\": \"pop_*\"", "\"note_*\": \"tap\"", 1, "star")]
    [InlineData("sounds/banks.json", "\"climb\"", "\"climbs\"", 1, "climbs")]
    public void A_mistake_is_told_with_its_line(string file, string right, string wrong, int line, string problem)
    {
        // Starts from the valid content. If the text to be replaced no longer occurs there, the
        // build succeeds and Single fails for want of a message.
        var text = System.Text.Encoding.UTF8.GetString(Root.Read($"content/{file}")!);
        Write(file, text.Replace(right, wrong));
        var message = Assert.Single(TryBuild());
        Assert.StartsWith($"content/{file}({line}): ", message);
        Assert.Contains(problem, message);
    }

    /// <summary>
    /// With two dollar signs single braces are plain JSON and only the double ones insert tap. Pop
    /// walks the ladder with its steps 1 and 2, which gives the sounds pop_1 and pop_2.
    /// </summary>
    private void WriteEffects(string tap) => Write("sounds/effects.json", $$"""
        {
          "ladder": ["G4", "A4", "B4", "D5", "E5"],
          "groups": { "small": { "loud": -25, "room": 0.1, "most": 2, "rest": 0.05, "rank": 3 } },
          "voices": {},
          "effects": {
            "tap": {{tap}},
            "pop": { "group": "small", "steps": [1, 2], "layers": [
              { "make": "tone", "note": "step", "harmonics": [0, -9], "shape": [[0, -60], [0.01, 0], [0.1, -60]] }
            ]}
          }
        }
        """);
}
