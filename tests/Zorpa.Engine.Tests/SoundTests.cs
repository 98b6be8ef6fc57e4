/*
 * Checks what gets heard when events are posted: which sounds give way, how music, effects and
 * volumes mix, and how packed sounds are read, looped and survive damage. The constructor builds a
 * bank of constant-level sounds, so a sample of the output shows which of them play and how loud.
 * Most tests post to Host.Sounds and listen through Hear, which moves the host one step and then
 * draws that step's samples from the mixer. LevelAfter reduces this to the last sample. Time
 * passes only as far as a test steps or fills, so the order of posting and hearing matters.
 */
using System.IO.Compression;

namespace Zorpa.Engine.Tests;

/// <summary>All sounds here are one level, so that what the mixer gives tells how loud each is just then.</summary>
public sealed class SoundTests : TestHost
{
    private const int SamplesInStep = Sound.Rate / Clock.StepsPerSecond;
    private const double Slack = 0.015;

    /// <summary>Three decibels below the loudest that a device can play.</summary>
    private const float Ceiling = 0.70795f;

    private readonly Dictionary<string, SoundEvent> _events = [];
    private Mixer? _mixer;

    public SoundTests()
    {
        // Zero seconds make Add pack a loop, so these three last until they are stopped or
        // replaced.
        Add("music", level: 0.5, seconds: 0, new SoundEvent { Takes = [], IsMusic = true });
        Add("song", level: 0.25, seconds: 0, new SoundEvent { Takes = [], IsMusic = true });
        Add("hum", level: 0.1, seconds: 0, new SoundEvent { Takes = [], Rank = 9 });
        foreach (var name in new[] { "a", "b", "c" })
            Add(name, level: 0.1, seconds: 1, new SoundEvent { Takes = [], Group = "letters", Most = 2, Rest = 0.05f, Rank = 3 });
        // Borrows the takes of a, b and c, which therefore have to be added first, and keeps the
        // group, rest and rank of a.
        _events.Add("row", _events["a"] with { Takes = [.. "abc".Select(name => _events[$"{name}"].Takes[0])], Climb = new SoundClimb(Reach: 2, Pause: 1) });
        Add("low", level: 0.1, seconds: 1, new SoundEvent { Takes = [], Rank = 2 });
        // Silent itself, so that just its effect on the music is measured. 6.0206 decibels are a
        // factor of 10^(-6.0206/20) = 0.5.
        Add("drum", level: 0, seconds: 0.5f, new SoundEvent { Takes = [], Duck = 6.0206f });
        Add("crash", level: 0.95, seconds: 0.1f, new SoundEvent { Takes = [] });
        Add("fanfare", level: 0, seconds: 1, new SoundEvent { Takes = [], Duck = 30 });
        // The bank gets the dictionary itself. Tests add further events to it after loading and
        // can post them.
        Host.Assets.Add("banks/test/events", new SoundBank("test", _events));
        Host.Sounds.Banks.Load("test");
    }

    /// <summary>
    /// Each bar is one step, and the rest of 0.05 seconds is three of them. The cases with hum fill
    /// all 16 places: low has rank 2, the letters 3 and hum 9, so a pushes out low but can't push
    /// out hum.
    /// </summary>
    [Theory]
    [InlineData("a b c", "b c")] // No room in the group: the oldest gives way.
    [InlineData("a a", "a")] // The same sound has to rest,
    [InlineData("a | | | a", "a a")] // for three steps.
    [InlineData("row row | row", "row")] // Each rung is a sound of its own, but a row rests like one.
    [InlineData("row | | | row", "row row")]
    [InlineData("low hum*15 a", "hum*15 a")] // No room at all: the lowest gives way,
    [InlineData("hum*16 a", "hum*16")] // unless that is the newcomer.
    [InlineData("hum*15 low low", "hum*15 low")] // Among equals it is the oldest.
    public void Few_sound_at_once(string posted, string heard)
    {
        var ids = new List<(string Name, uint Id)>();
        foreach (var name in Words(posted))
        {
            if (name == "|") Host.Step();
            else ids.Add((name, Host.Sounds.Post(name)));
        }
        Assert.Equal(Words(heard), ids.Where(sound => Host.Sounds.IsPlaying(sound.Id)).Select(sound => sound.Name));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Sounds_end_after_their_length_whether_anybody_listens_or_not(bool isHeard)
    {
        // The mixer is connected but never filled here, so the end of a sound has to follow from
        // steps, not from samples drawn. One second is 60 steps: still playing after 59, over
        // after the next.
        if (isHeard) Host.Sounds.Connect();
        var (letter, hum, music) = (Host.Sounds.Post("a"), Host.Sounds.Post("hum"), Host.Sounds.Post("music"));
        Host.Step(59);
        Assert.True(Host.Sounds.IsPlaying(letter));
        Host.Step();
        Assert.False(Host.Sounds.IsPlaying(letter));

        Host.Step(600);
        Assert.True(Host.Sounds.IsPlaying(hum) && Host.Sounds.IsPlaying(music));
        Host.Sounds.Stop(hum);
        Assert.False(Host.Sounds.IsPlaying(hum));
        Host.Sounds.StopAll();
        Assert.False(Host.Sounds.IsPlaying(music));
    }

    /// <summary>
    /// A pause longer than 0.4 starts a new row one rung above the last start, and one longer than
    /// 3 goes back to 0. A row climbs 4 rungs at most and then swings between its upper ones: 4 3 2
    /// 3 4. With eight takes a row starts at 3 at the highest, since 3 + 4 = 7 is the last index.
    /// </summary>
    [Theory]
    [InlineData("0 .1 .2 .3 .4 .5 .6 .7 .8", "0 1 2 3 4 3 2 3 4")] // However long a row is, it wears nobody out.
    [InlineData("0 .1  1 1.1  2  7", "0 1  1 2  2  0")] // Rows that follow soon rise, a long rest ends that,
    [InlineData("0 1 2 3 4 5 6 6.1 6.2 6.3", "0 1 2 3 3 3 3 4 5 6")] // and the last rung is the highest.
    public void Rows_of_the_same_event_climb(string times, string rungs)
    {
        var climbs = new SoundClimbs(Host.Clock);
        var what = new SoundEvent { Takes = new SoundTake[8], Climb = new SoundClimb(Reach: 4, Pause: 0.4f, Memory: 3) };
        // Select is lazy and Next remembers earlier calls, so heard may be walked through just
        // once. Empty entries are dropped because double blanks set the rows apart.
        var heard = times.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(time => climbs.Next("pop", what, double.Parse(time, System.Globalization.CultureInfo.InvariantCulture)));
        Assert.Equal(rungs.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse), heard);
    }

    [Fact]
    public void Music_makes_room_for_effects_and_takes_a_breath_between_two_pieces()
    {
        Host.Sounds.Post("music");
        Assert.Equal(0.5, LevelAfter(0.1), Slack);

        // The drum lasts 30 steps and halves the music from 0.5 to 0.25 that long. The checks fall
        // on steps 6 and 30, and the third, 30 steps later, finds the music back at its level.
        Host.Sounds.Post("drum");
        Assert.Equal(0.25, LevelAfter(0.1), Slack);
        Assert.Equal(0.25, LevelAfter(0.4), Slack);
        Assert.Equal(0.5, LevelAfter(0.5), Slack);

        Host.Sounds.Post("song");
        // Two different pieces give 0.25 here: after 12 steps the old one, faded halfway from 0.5,
        // and after 41 steps the new one at its own level. The silence at step 35 lies between
        // them.
        Assert.Equal(0.25, LevelAfter(0.2), Slack);
        Assert.Equal(0, LevelAfter(0.38), Slack);
        Assert.Equal(0.25, LevelAfter(0.1), Slack);

        Host.Sounds.Post("fanfare");
        Host.Sounds.Post("music");
        // Music merely ducked by 30 decibels would still give 0.5 × 0.0316 = 0.0158, more than
        // Slack allows. So the new piece has to stay below that for 59 steps, nearly the whole
        // fanfare, and be at full level six steps later.
        Assert.Equal(0, LevelAfter(0.98), Slack);
        Assert.Equal(0.5, LevelAfter(0.1), Slack);
    }

    [Fact]
    public void Music_is_softer_behind_a_popup_and_an_effect_where_somebody_wants_it_so()
    {
        Host.Sounds.Post("music");
        var popup = new SceneObject("popup");
        popup.Add<Hush>().Decibels = 6.0206f;
        Assert.Equal(0.25, LevelAfter(0.1), Slack);
        popup.Destroy();
        Assert.Equal(0.5, LevelAfter(0.5), Slack);
        Host.Sounds.Post("hum", softer: 6.0206f);
        // The softer hum adds 0.1 / 2 = 0.05 to the music's 0.5.
        Assert.Equal(0.55, LevelAfter(0.1), Slack);
    }

    [Fact]
    public void Dials_turn_everything_or_what_one_emitter_posted()
    {
        var emitter = new SceneObject("radio");
        Host.Sounds.Post("music", emitter);
        var hum = Host.Sounds.Post("hum");
        Host.Sounds.Set(SoundDials.MusicVolume, 50, emitter);
        // A volume of 50 gives a quarter of the level, not half, and leaves the hum of no emitter
        // at 0.1.
        Assert.Equal(0.5 / 4 + 0.1, LevelAfter(0.2), Slack);
        Host.Sounds.Set(SoundDials.MusicVolume, 0);
        Host.Sounds.Set(SoundDials.EffectVolume, 0);
        // The emitter's own value takes precedence over the general one, so its music stays at a
        // quarter. The hum falls silent but goes on playing, and can be heard again when the dial
        // is turned up.
        Assert.Equal(0.5 / 4, LevelAfter(0.2), Slack);
        Assert.True(Host.Sounds.IsPlaying(hum));
        Host.Sounds.Set(SoundDials.EffectVolume, 100);
        Host.Sounds.Set(SoundDials.MusicVolume, 0, emitter);
        Assert.Equal(0.1, LevelAfter(0.2), Slack);
    }

    /// <summary>
    /// Null falls back on the sound set for all buttons, while an empty name means silence.
    /// </summary>
    [Theory]
    [InlineData(null, 0.1)]
    [InlineData("music", 0.5)]
    [InlineData("", 0)]
    public void Buttons_have_a_sound_of_their_own_or_the_usual_one(string? own, double level)
    {
        Hear(1);
        Host.Buttons.Sound = "hum";
        var button = new SceneObject("button").Add<Button>();
        button.Sound = own;
        button.Click();
        Assert.Equal(level, LevelAfter(0.1), Slack);
    }

    [Fact]
    public void Nothing_clicks_whatever_is_stopped_replaced_or_paused()
    {
        Hear(1);
        Host.Sounds.Post("song");
        var hum = Host.Sounds.Post("hum");
        Host.Sounds.Post("a");
        Host.Sounds.Post("b");
        Hear(6);
        // Collecting starts after the first rise, and from here on all that is heard goes in
        // without a gap, so jumps between two calls of Hear are found as well.
        var heard = new List<float>();
        Host.Sounds.Post("hum");
        heard.AddRange(Hear(2));
        // The third letter is one more than the group allows, so a gives way and its fading is
        // checked too.
        Host.Sounds.Post("c");
        heard.AddRange(Hear(2));
        Host.Sounds.Stop(hum);
        heard.AddRange(Hear(2));
        Host.Pause();
        heard.AddRange(Hear(3));
        Assert.Equal(0, heard[^1]);
        Host.Resume();
        heard.AddRange(Hear(9));
        // Playing are song, one hum, b and c: 0.25 + 3 × 0.1 = 0.55. Nine steps after resuming,
        // the sound is halfway back.
        Assert.Equal(0.55 / 2, heard[^1], Slack);
        Host.Sounds.StopAll();
        heard.AddRange(Hear(30));
        Assert.Equal(0, heard[^1]);
        // A hum of 0.1 cut off at once would be a jump of 0.1, fifty times this limit.
        Assert.True(LargestStep(heard) < 0.002);
    }

    [Fact]
    public void However_much_sounds_at_once_the_sum_stays_below_a_ceiling_and_recovers()
    {
        Hear(1);
        Host.Sounds.Post("music");
        Hear(6);
        Host.Sounds.Post("crash");
        var heard = Hear(12);
        // Unlimited, music and crash would add up to 0.5 + 0.95 = 1.45. The lower bound makes sure
        // that the limiter doesn't press the sum down further than needed.
        Assert.InRange(heard.Max(), 0.7f, Ceiling);
        Assert.True(LargestStep(heard) < 0.02, "It clicks.");
        Assert.Equal(0.5, LevelAfter(0.5), Slack);
    }

    [Fact]
    public void A_loop_goes_on_after_its_opening_without_missing_a_sample()
    {
        var random = new Random(5);
        double[][] sides = [new double[7000], new double[7000]];
        foreach (var side in sides)
            for (var i = 0; i < side.Length; i++) side[i] = random.Next(-20000, 20001) / 32767.0 * (i % 3000 / 3000.0);
        var packed = SoundPacker.Pack(sides, loopStart: 2500);
        Host.Assets.Add("dance", new AssetFile("dance", "dance", () => new MemoryStream(packed)));
        _events.Add("dance", new SoundEvent { Takes = [new SoundTake("dance", 0)] });

        var mixer = Host.Sounds.Connect();
        Host.Sounds.Post("dance");
        var heard = new float[2 * 20000];
        // The limiter hands samples on with a delay of Ahead frames. This throws the delay away,
        // so that heard begins with the first frame of the sound.
        mixer.Fill(new float[2 * Limiter.Ahead]);
        for (var start = 0; start < heard.Length; start += 1000) mixer.Fill(heard.AsSpan(start, 1000));
        for (var i = 0; i < heard.Length; i++)
        {
            // Left and right alternate, so i / 2 is the frame. After frame 6999 the loop of 4500
            // frames begins again at 2500: frame 7000 gives 2500 + 4500 % 4500 = 2500.
            var place = i / 2 < 7000 ? i / 2 : 2500 + (i / 2 - 2500) % 4500;
            // A loop fades in over its first 0.03 seconds.
            var rise = Math.Min(1, (i / 2 + 1) / (0.03 * Sound.Rate));
            Assert.Equal(rise * sides[i % 2][place], heard[i], 0.00002);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(150_000, 1)]
    public void A_long_sound_is_the_same_when_it_is_read_while_it_plays(int loopStart, uint beginning)
    {
        var random = new Random(3);
        double[] noise = [.. Enumerable.Range(0, 400_000).Select(_ => random.NextDouble())];
        var packed = SoundPacker.Pack([noise, noise], loopStart, 0, 200_000);
        var zip = new MemoryStream();
        // An archive writes its directory when it is disposed, so this block has to end before zip
        // is read.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create, leaveOpen: true))
        using (var file = archive.CreateEntry("noise").Open()) file.Write(packed);

        var (whole, growing) = (new SoundReader(), new SoundReader());
        whole.Open(new Sound(packed).BegunAt(beginning));
        growing.Open(Sound.Open(() => new ZipArchive(new MemoryStream(zip.ToArray())).GetEntry("noise")!).BegunAt(beginning));
        // 500 reads of 3000 ask for far more than the 400,000 samples there are, so the way back
        // to loopStart is compared as well.
        for (var i = 0; i < 500; i++)
        {
            // A single & makes both readers move on in each round, whatever the first returns. The
            // left side of one is held against the right side of the other, which works because
            // both were packed from the same noise.
            Assert.True(whole.Read(3000, out var expected, out _) & growing.Read(3000, out _, out var actual));
            Assert.True(expected.SequenceEqual(actual), $"It differs in block {i}.");
        }
        growing.Open(null);
    }

    [Fact]
    public void Music_with_several_beginnings_never_has_the_same_twice_in_a_row()
    {
        // The whole-number division i / Sound.Rate gives 0, 1 or 2, so the three seconds have the
        // levels 0.1, 0.2 and 0.3. Each beginning lies at the start of one of them, and the level
        // heard tells which was taken.
        double[] stairs = [.. Enumerable.Range(0, 3 * Sound.Rate).Select(i => 0.1 * (1 + i / Sound.Rate))];
        var packed = SoundPacker.Pack([stairs], 0, 0, Sound.Rate, 2 * Sound.Rate);
        Host.Assets.Add("stairs", new AssetFile("stairs", "stairs", () => new MemoryStream(packed)));
        _events.Add("stairs", new SoundEvent { Takes = [new SoundTake("stairs", 0)], IsMusic = true });
        var heard = Enumerable.Range(0, 6).Select(_ =>
        {
            Host.Sounds.Post("stairs");
            var level = Math.Round(10 * LevelAfter(0.2));
            Host.Sounds.StopAll();
            Hear(60);
            return level;
        }).ToList();
        // The first three posts use each beginning once, in any order, and the next three repeat
        // that order, as in 2 3 1 2 3 1.
        Assert.Equal([1, 2, 3], heard[..3].Order());
        Assert.Equal(heard[..3], heard[3..]);
    }

    [Fact]
    public void A_guest_is_heard_now_and_then_as_long_as_the_air_of_its_place()
    {
        Add("owl", level: 0.3, seconds: 0.2f, new SoundEvent { Takes = [] });
        Add("wind", level: 0.1, seconds: 0, new SoundEvent { Takes = [], Guest = new SoundGuest("owl", Pause: 4) });
        var wind = Host.Sounds.Post("wind");
        // The guest's pause of 4 seconds is 240 steps. It must stay away for the first 110, then
        // come at least once in each 380, where owl and wind together give 0.3 + 0.1.
        Assert.Equal(0.1, Hear(110).Max(), Slack);
        for (var visit = 0; visit < 3; visit++) Assert.Equal(0.4, Hear(380).Max(), Slack);
        Host.Sounds.Stop(wind);
        Hear(20);
        Assert.Equal(0, Hear(800).Max());
    }

    /// <summary>Banks come from the network, and the thread of a sound device can't catch an error.</summary>
    [Fact]
    public void Damaged_sounds_do_no_harm()
    {
        var random = new Random(7);
        var packed = SoundPacker.Pack([[.. Enumerable.Range(0, 5000).Select(i => Math.Sin(i * 0.1) / 2)]], loopStart: 100);
        Hear(1);
        for (var i = 0; i < 200; i++)
        {
            var damaged = packed[..random.Next(packed.Length)];
            // The cut can leave nothing at all, and then there is no byte to overwrite. packed
            // itself stays whole, since the range made a copy.
            for (var j = 0; j < 3 && damaged.Length > 0; j++) damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
            var name = $"damaged{i}";
            Host.Assets.Add(name, new AssetFile(name, name, () => new MemoryStream(damaged)));
            _events.Add(name, new SoundEvent { Takes = [new SoundTake(name, 0)] });
            var id = Host.Sounds.Post(name);
            Assert.InRange(Hear(20).Max(Math.Abs), 0, Ceiling);
            Host.Sounds.Stop(id);
            Hear(2);
        }
        Assert.Contains(Logged, text => text.Contains("damaged"));
    }

    [Fact]
    public void A_source_goes_on_where_it_was_paused_and_ends_with_its_object()
    {
        Hear(1);
        var source = new SceneObject("radio").Add<SoundSource>();
        // The level equals the place in the sound in seconds, so that what is heard tells where
        // the source is.
        double[] rising = [.. Enumerable.Range(0, Sound.Rate).Select(i => (double)i / Sound.Rate)];
        source.Sound = new Sound(SoundPacker.Pack([rising]));
        source.Play();
        Assert.Equal(0.5, LevelAfter(0.5), Slack);
        source.Pause();
        Assert.Equal(0, LevelAfter(3), Slack);
        source.Volume = 0.5f;
        source.Play();
        // Going on from about 0.5 for a quarter of a second leads to the place near 0.8, and the
        // volume halves it. Starting over would give about 0.12.
        Assert.Equal(0.8 / 2, LevelAfter(0.25), 2 * Slack);
        Assert.Equal(0, LevelAfter(0.5), Slack);

        source.IsLoop = true;
        source.Play();
        // After 2.5 seconds the loop is in the middle of its third round, at 0.5, halved by the
        // volume.
        Assert.Equal(0.5 / 2, LevelAfter(2.5), Slack);
        source.Object.Destroy();
        Assert.Equal(0, LevelAfter(0.1), Slack);
    }

    [Fact]
    public void Filling_makes_no_garbage()
    {
        Hear(1);
        foreach (var name in new[] { "music", "hum", "a", "b", "low" }) Host.Sounds.Post(name);
        Hear(60);
        // A second of playing has warmed everything up. Posting another piece now gives the
        // measured fills a change of music to deal with.
        Host.Sounds.Post("song");
        var samples = new float[2 * SamplesInStep];
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Calls Fill alone, without Host.Step, so that what a step may allocate isn't counted. The
        // buffer is made before the measuring for the same reason.
        for (var i = 0; i < 60; i++) _mixer!.Fill(samples);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void Banks_are_counted()
    {
        var banks = Host.Sounds.Banks;
        // The constructor has loaded this bank once, so it now counts two and needs two unloads.
        // After the first, a still gets an id; after the second, b gets 0 and a log entry with its
        // name.
        Assert.True(banks.Load("test"));
        banks.Unload("test");
        Assert.NotEqual(0u, Host.Sounds.Post("a"));
        banks.Unload("test");
        Assert.Equal(0u, Host.Sounds.Post("b"));
        Assert.Contains("\"b\"", Assert.Single(Logged));
        Assert.False(banks.Load("nowhere"));
    }

    /// <summary>What the left side gives, step by step.</summary>
    private float[] Hear(int steps)
    {
        // Connects at the first call and keeps that mixer for the rest of the test.
        _mixer ??= Host.Sounds.Connect();
        var heard = new float[steps * SamplesInStep];
        var samples = new float[2 * SamplesInStep];
        for (var i = 0; i < heard.Length; i++)
        {
            if (i % SamplesInStep == 0)
            {
                // The step comes before the fill, so that what was posted or changed before is
                // already in these samples.
                Host.Step();
                _mixer.Fill(samples);
            }
            heard[i] = samples[2 * (i % SamplesInStep)];
        }
        return heard;
    }

    /// <summary>
    /// Compares each sample with its neighbour. A click is a large difference between two of them.
    /// </summary>
    private static float LargestStep(IReadOnlyCollection<float> heard) =>
        heard.Zip(heard.Skip(1), (one, next) => Math.Abs(next - one)).Max();

    /// <summary>
    /// Rounds to whole steps: 0.38 seconds are 22.8 and become 23. Less than half a step gives an
    /// empty array, whose last element can't be taken.
    /// </summary>
    private double LevelAfter(double seconds) => Hear((int)Math.Round(seconds * Clock.StepsPerSecond))[^1];

    /// <summary>"hum*3" stands for three of them.</summary>
    private static IEnumerable<string> Words(string text) =>
        from word in text.Split(' ')
        let parts = word.Split('*')
        from name in Enumerable.Repeat(parts[0], parts.Length > 1 ? int.Parse(parts[1]) : 1)
        select name;

    private void Add(string name, double level, float seconds, SoundEvent manners)
    {
        // A loop gets 0.3 seconds of samples, and loopStart 0 below makes it repeat from its
        // beginning. Other sounds get their length and no loop.
        var samples = new double[(int)(Sound.Rate * (seconds == 0 ? 0.3 : seconds))];
        Array.Fill(samples, level);
        // Effects begin and end softly by themselves, loops don't.
        for (var i = 0; i < 200 && seconds > 0; i++) (samples[i], samples[^(i + 1)]) = (level * i / 200, level * i / 200);
        var packed = SoundPacker.Pack([samples], seconds == 0 ? 0 : null);
        Host.Assets.Add(name, new AssetFile(name, name, () => new MemoryStream(packed)));
        // The take can be made only here, where its name and length are known, so it replaces the
        // empty list that callers pass.
        _events.Add(name, manners with { Takes = [new SoundTake(name, seconds)] });
    }
}
