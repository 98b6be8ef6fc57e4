/*
 * Replaces the game's banks by made ones and judges SoundManager by the loudness that comes out of
 * the mixer. An effect has a constant level and music one that grows by 0.1 a second, so a level
 * tells which sound plays, or for how long the music has been running. The constructor adds the
 * banks, Start makes the manager ready, and LevelAfter moves time on and returns the last sample.
 * The levels of sounds playing together add up.
 */
using System.Reflection;

namespace Zorpa.Tests;

/// <summary>Effects here have a level each, and music grows louder by the second, so that the mixer tells what plays since when.</summary>
public sealed class SoundManagerTests : GameTest
{
    /// <summary>
    /// What the mixer has to deliver for one of the sixty steps in a second, for one channel.
    /// </summary>
    private const int SamplesInStep = Sound.Rate / 60;

    private readonly Mixer _mixer;

    public SoundManagerTests()
    {
        // Name, level at the beginning and growth in a second. The two clicks differ so that they
        // can be told apart.
        AddBank("global", ("ui_click_global", 0.1, 0), ("ui_click_cancel", 0.2, 0), ("ui_continue_popup_rain", 0.05, 0));
        AddBank("in_common", ("item_generate", 0.1, 0), ("amb_ingame", 0.05, 0));
        AddBank("bgm_home", ("bgm_home", 0, 0.1), ("bgm_town", 0, 0.1), ("amb_town", 0.05, 0));
        AddBank("bgm_in", ("bgm_in_nm", 0, 0.1));
        _mixer = Host.Sounds.Connect();
    }

    [Fact]
    public void Nothing_is_heard_before_the_first_start_and_nothing_of_it_comes_later()
    {
        SoundManager.PlaySfx("item_generate", _ => Assert.Fail("Nothing was played."));
        SoundManager.PlayButtonGlobalDefault();
        SoundManager.PlayHomeBgm();
        Start();
        // A request that was merely put off until the start would be heard in this second.
        Assert.Equal(0, LevelAfter(1), 0.01);
    }

    [Fact]
    public void An_effect_begins_once_in_a_step_and_only_who_began_it_is_told()
    {
        Start();
        var told = new List<string>();
        SoundManager.PlaySfx("item_generate", _ => told.Add("first"));
        // In the same step as the first, so it is swallowed and its callback never runs. One step
        // later the same effect may begin again.
        SoundManager.PlaySfx("item_generate", _ => told.Add("second"));
        SoundManager.PlaySfx("no such sound", _ => told.Add("missing"));
        Host.Step();
        SoundManager.PlaySfx("item_generate", _ => told.Add("next step"));
        Setting.IsSoundEnable = false;
        Host.Step();
        SoundManager.PlaySfx("item_generate", _ => told.Add("switched off"));
        Assert.Equal(["first", "next step"], told);
    }

    [Fact]
    public void Switched_off_music_plays_on_in_silence()
    {
        Setting.IsBGMEnable = false;
        Start();
        SoundManager.PlayBgm("bgm_town");
        Assert.Equal(0, LevelAfter(2), 0.01);
        SoundManager.OnBgm();
        // Two silent seconds and one audible make 3 times 0.1: the music kept its pace while it
        // was off. Begun anew, it would reach no more than 0.1.
        Assert.Equal(0.3, LevelAfter(1), 0.02);
    }

    [Fact]
    public void Music_of_the_town_goes_on_and_that_of_a_stage_begins_again()
    {
        Start();
        SoundManager.PlayBgm("bgm_town");
        Assert.Equal(0.2, LevelAfter(2), 0.02);
        // Neither the same music again nor an unknown name may disturb what is playing, so the
        // third second brings 0.3.
        SoundManager.PlayBgm("bgm_town");
        SoundManager.PlayBgm("no such music");
        Assert.Equal(0.3, LevelAfter(1), 0.02);

        SoundManager.PlayBgm("bgm_in_nm");
        // Back to the town in the same step: its music goes on from 0.3 to 0.4.
        SoundManager.PlayBgm("bgm_town");
        Assert.Equal(0.4, LevelAfter(1), 0.02);
        SoundManager.PlayBgm("bgm_in_nm");
        LevelAfter(3);
        SoundManager.PlayBgm("bgm_in_nm");
        // Going on would have led to about 0.4 after the three seconds before; the low level shows
        // that it began again.
        Assert.Equal(0.04, LevelAfter(1), 0.02);

        SoundManager.StopBgm();
        Assert.Equal(0, LevelAfter(1), 0.01);
    }

    [Fact]
    public void A_new_start_does_not_leave_the_title_without_its_music()
    {
        Start();
        SoundManager.PlayBgm("bgm_home");
        LevelAfter(2);
        Start();
        SoundManager.PlayBgm("bgm_home");
        // Allowed is 0.05 to 0.15. Silence would be below that, and music still running from
        // before the second start would be near 0.36.
        Assert.Equal(0.1, LevelAfter(1.6), 0.05);
    }

    [Fact]
    public void The_air_of_one_place_gives_way_to_that_of_the_next()
    {
        Start();
        SoundManager.PlayEnv("amb_town");
        Assert.Equal(0.05, LevelAfter(1), 0.01);
        SoundManager.PlayEnv("amb_ingame");
        SoundManager.PlayEnv("amb_ingame");
        // Both places have a level of 0.05. If the old one went on, or the same one played twice,
        // 0.1 would be heard.
        Assert.Equal(0.05, LevelAfter(1), 0.01);
    }

    [Fact]
    public void It_rains_until_the_player_has_decided()
    {
        Start();
        SoundManager.OnContinueFilter();
        Assert.Equal(0.05, LevelAfter(0.5), 0.01);
        SoundManager.OffContinueFilter();
        Assert.Equal(0, LevelAfter(0.5), 0.01);
    }

    [Theory]
    [InlineData(false, 0.1)]
    [InlineData(true, 0.2)]
    public void A_click_has_one_sound_the_usual_one_or_that_of_who_hears_it(bool isClosing, double level)
    {
        Start();
        var button = new SceneObject("button").Add<Button>();
        // With a handler that plays a sound of its own the usual click must be left out: 0.2 is
        // expected, not 0.3 for both.
        if (isClosing) button.Clicked += SoundManager.PlayButtonCancelDefault;
        button.Click();
        Assert.Equal(level, LevelAfter(0.1), 0.01);
    }

    [Fact]
    public void All_music_that_the_game_names_is_there()
    {
        Start();
        Host.Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        Host.Step(3);
        // Literal fields are the constants, which hold the names of the music.
        var names = typeof(SoundManager).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral);
        var banks = Directory.GetFiles(QuentaResources.GetInitSoundPath(), "*.txt").SelectMany(File.ReadLines).ToList();
        // Looked up in the listings that come with the program, not in the banks made above. The
        // tabs on both sides keep a name from matching the beginning of a longer one.
        Assert.All(names, name => Assert.Contains(banks, line => line.Contains($"\t{name.GetRawConstantValue()}\t")));
    }

    private void Start()
    {
        var isReady = false;
        Host.Run(SoundManager.Init(() => isReady = true));
        // The map is made only after Init has reported that it is done.
        Assert.True(Host.StepUntil(() => isReady, 60));
        Host.Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        Host.Step(3);
    }

    /// <summary>
    /// The mixer is filled in each step, as music moves on only with the samples taken from it. The
    /// result is the last sample of the last step. Rounding keeps 60 times 1.6 at 96 steps despite
    /// inexact fractions.
    /// </summary>
    private double LevelAfter(double seconds)
    {
        var samples = new float[2 * SamplesInStep];
        for (var i = 0; i < Math.Round(60 * seconds); i++)
        {
            Host.Step();
            _mixer.Fill(samples);
        }
        return samples[^1];
    }

    /// <param name="events">With the level of each, and by how much it grows in a second.</param>
    private void AddBank(string bank, params (string Name, double Level, double Growth)[] events)
    {
        var all = new Dictionary<string, SoundEvent>();
        foreach (var (name, level, growth) in events)
        {
            // Eight seconds that loop from the beginning: growing music stands at 0.2 after two
            // seconds and falls back to 0 after eight, so a test must not let it run that long.
            double[] samples = [.. Enumerable.Range(0, 8 * Sound.Rate).Select(i => level + growth * i / Sound.Rate)];
            var packed = SoundPacker.Pack([samples], loopStart: 0);
            Host.Assets.Add(name, new AssetFile(name, name, () => new MemoryStream(packed)));
            // Growth above 0 is what marks music. The first three letters make the group, so both
            // clicks share "ui_" and both airs "amb"; a name needs at least three letters.
            all.Add(name, new SoundEvent { Takes = [new SoundTake(name, 0)], IsMusic = growth > 0, Group = name[..3], Most = 1 });
        }
        Host.Assets.Add($"banks/{bank}/events", new SoundBank(bank, all));
    }
}
