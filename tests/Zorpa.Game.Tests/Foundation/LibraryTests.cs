/*
 * Checks the back key, sounds, zip archives and the JSON shown for debugging. Press stands for one
 * whole push of the back key. A second has 60 steps of the host, so the tests can say when a sound
 * must have ended. The clips are silent, because only their length matters.
 */
namespace Zorpa.Tests;

public sealed class LibraryTests : GameTest
{
    [Fact]
    public void The_back_key_belongs_to_whoever_opened_last()
    {
        var pressed = new List<string>();
        SceneObject a = Open("a"), b = Open("b");
        Press();
        // A hidden object gets no key: with b hidden, a hears the second press, and the last press
        // reaches nobody.
        b.IsActive = false;
        Press();
        b.IsActive = true;
        a.IsActive = false;
        Press();
        b.IsActive = false;
        Press();
        Assert.Equal(["b", "a", "b"], pressed);

        SceneObject Open(string name)
        {
            var thing = new SceneObject(name);
            thing.Add<GlobalKeyHandler>().AddKeyEscapeDelegate(() => pressed.Add(name));
            return thing;
        }
    }

    /// <summary>A popup that closes must not take along the one below.</summary>
    [Fact]
    public void One_press_closes_one_thing()
    {
        // Made and equipped from below to above, but listed the other way round, so the first flag
        // checked is that of the upper one.
        var things = new[] { "below", "above" }.Select(name => new SceneObject(name)).Reverse().ToList();
        foreach (var thing in Enumerable.Reverse(things))
        {
            thing.Add<Button>().Clicked += () => thing.IsActive = false;
            thing.Add<GlobalKeyHandler>();
            thing.Add<GlobalKeyHandlerForButton>();
        }
        Host.Step();
        Press();
        Assert.Equal([false, true], things.Select(thing => thing.IsActive));
        Press();
        Assert.Equal([false, false], things.Select(thing => thing.IsActive));
    }

    [Fact]
    public void Clips_play_once_or_until_they_are_stopped()
    {
        var audio = AudioManager.Instance;
        AudioClip jingle = Clip("jingle"), hum = Clip("hum");
        var effect = audio.PlaySFX(jingle, new SceneObject("radio"), volume: 0.5f, isLoop: false);
        var loop = audio.PlaySFX(hum, new SceneObject("fridge"), volume: 0.5f, isLoop: true);
        // Effects are off until SetSFX, so a sound begun before that plays muted rather than not
        // at all.
        Assert.True(effect.IsMuted);
        audio.SetSFX(true);
        Assert.False(effect.IsMuted);

        var voice = audio.PlayVoiceOver(jingle, volume: 1);
        Host.Step(20);
        // The voice lowers the loop from 0.5 to 0.1 while it speaks.
        Assert.Equal(0.1f, loop.Volume, 0.001f);
        Assert.Equal(1, voice.Volume);
        Host.Step(60);
        // After 80 steps the clips of 60 steps are over: effect and voice are gone, and the loop
        // has its volume back.
        Assert.Equal((false, false, 0.5f), (effect.Exists(), voice.Exists(), loop.Volume));
        audio.StopSound(loop);
        Assert.False(loop.Exists());
        // Stopping a sound that is already gone must do no harm.
        audio.StopSound(loop);
    }

    [Fact]
    public void The_same_music_is_not_begun_again()
    {
        var packed = Pack();
        foreach (var name in new[] { "waltz", "tango" })
            Host.Assets.Add($"music/{name}", new AssetFile(name, name, () => new MemoryStream(packed)));
        // The repeated waltz must not add a source, and missing has no asset; in the end tango
        // alone is left, paused because music is off.
        foreach (var name in new[] { "waltz", "waltz", "missing", "tango" })
            AudioManager.Instance.PlayBGM(new AudioInfo(name, "music/", isLoop: true));
        Host.Step();
        var music = Assert.Single(Host.Scenes.FindAll<SoundSource>());
        Assert.Equal(("Audio: tango", true), (music.Object.Name, music.IsPaused));
        AudioManager.Instance.SetBGM(true);
        Assert.False(music.IsPaused);
    }

    [Fact]
    public void Files_come_out_of_an_archive_as_they_went_in()
    {
        Host.Storage.Write("photos/one.txt", "one"u8);
        Host.Storage.Write("two.txt", "two"u8);
        // Folders are not kept in the archive, so photos/one.txt comes out as out/one.txt.
        ZipUtil.Zip(Host.Storage.Find("all.zip"), [Host.Storage.Find("photos/one.txt"), Host.Storage.Find("two.txt")]);
        ZipUtil.Unzip(Host.Storage.Find("all.zip"), Host.Storage.Find("out"));
        Assert.Equal("one"u8, Host.Storage.Read("out/one.txt")!);
        Assert.Equal("two"u8, Host.Storage.Read("out/two.txt")!);
        // By now out is a folder, so no archive can be written there.
        Assert.ThrowsAny<IOException>(() => ZipUtil.Zip(Host.Storage.Find("out"), [Host.Storage.Find("two.txt")]));
    }

    [Fact]
    public void An_object_is_shown_with_its_own_members_and_circles_end()
    {
        var ring = new Ring { Name = "웬리", Inherited = "hidden" };
        ring.Next = ring;
        var json = ProtobufUtil.DebugJson(new Dictionary<int, Ring> { [5] = ring });
        Assert.Contains("\"Name\": \"웬리\"", json);
        // The ring points to itself; its second appearance is written as a reference, which ends
        // the circle.
        Assert.Contains("\"$ref\"", json);
        Assert.DoesNotContain("Inherited", json);
        // A member that is null is left out.
        Assert.DoesNotContain("Missing", json);
    }

    private static AudioClip Clip(string name) => new(name, new Sound(Pack()));

    /// <summary>A second of silence.</summary>
    private static byte[] Pack() => SoundPacker.Pack([new double[Sound.Rate]]);

    private void Press()
    {
        // The key is held for one step and released for another, so that the host sees both
        // changes.
        Host.Touches.HoldBack(true);
        Host.Step();
        Host.Touches.HoldBack(false);
        Host.Step();
    }

    private class Base
    {
        public string? Inherited { get; set; }
    }

    private sealed class Ring : Base
    {
        public string? Name { get; set; }
        public string? Missing { get; set; }
        public Ring? Next { get; set; }
    }
}
