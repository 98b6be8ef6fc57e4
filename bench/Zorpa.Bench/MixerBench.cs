/*
 * Measures how long the mixer takes to fill one buffer while music and sixteen effects play. Setup
 * makes and packs the sounds in memory, connects a mixer, posts the events and runs one step
 * before the first buffer is asked for.
 */
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>Ten milliseconds of music and sixteen effects: the most that the thread of the sound device ever has to do.</summary>
[MemoryDiagnoser]
public class MixerBench
{
    /// <summary>
    /// Two channels of a hundredth of a second each. The buffer is reused, so it adds no garbage of
    /// its own.
    /// </summary>
    private readonly float[] _samples = new float[2 * Sound.Rate / 100];
    private Mixer _mixer = null!;

    [GlobalSetup]
    public void Play()
    {
        var host = new Host(new HostSettings());
        Add(host, "music", new SoundEvent { Takes = [new SoundTake("music", 0)], IsMusic = true }, sides: 2);
        Add(host, "effect", new SoundEvent { Takes = [new SoundTake("effect", 0)] }, sides: 1);
        _mixer = host.Sounds.Connect();
        host.Sounds.Post("music");
        for (var i = 0; i < 16; i++) host.Sounds.Post("effect");
        host.Step();
    }

    [Benchmark]
    public void Fill() => _mixer.Fill(_samples);

    private static void Add(Host host, string name, SoundEvent what, int sides)
    {
        // One second of a sine whose pitch rises. At a height of 1/20, seventeen of them add up to
        // at most 0.85 if nothing amplifies them.
        var wave = Enumerable.Range(0, Sound.Rate).Select(i => Math.Sin(i * i * 0.000001) / 20).ToArray();
        var packed = SoundPacker.Pack([.. Enumerable.Repeat(wave, sides)], loopStart: 0);
        host.Assets.Add(name, new AssetFile(name, name, () => new MemoryStream(packed)));
        host.Assets.Add($"banks/{name}/events", new SoundBank(name, new Dictionary<string, SoundEvent> { [name] = what }));
        // Comes last, after the sound and its bank are registered under their names.
        host.Sounds.Banks.Load(name);
    }
}
