namespace Zorpa.Engine;

/// <summary>Passes on to the mixer what is to be heard. Without a sound device there is none, and nobody misses it.</summary>
internal sealed class SoundOutput(SoundBanks banks, SoundDials dials)
{
    private const float DialFade = 0.05f;

    /// <summary>A loop doesn't begin with silence, as everything else does.</summary>
    private const float LoopRise = 0.03f;

    private Mixer? _mixer;

    public Mixer Connect() => _mixer = new Mixer();

    /// <summary>Reads what is to be played, so that playing it never stops the game for a moment.</summary>
    public Task Prepare(Playing playing) => _mixer is null ? Task.CompletedTask : Read(playing);

    public void Play(Playing playing)
    {
        if (_mixer is null || Read(playing).GetAwaiter().GetResult() is not { } sound) return;
        var kind = playing.Event.IsMusic ? MixerOrderKind.PlayMusic : MixerOrderKind.PlayEffect;
        var rise = playing.IsEndless ? Math.Max(LoopRise, playing.Event.Fade) : 0;
        Send(new MixerOrder(kind, playing.Id, sound.BegunAt(playing.Beginning), GainOf(playing), rise));
        Dull(playing);
    }

    /// <summary>Something without an event, which keeps its own rules.</summary>
    public void Play(uint id, Sound sound, float volume) => Send(new MixerOrder(MixerOrderKind.PlayEffect, id, sound, volume));

    public void Turn(uint id, float volume) => Send(new MixerOrder(MixerOrderKind.Turn, id, Gain: volume, Seconds: DialFade));

    public void Hold(uint id) => Send(new MixerOrder(MixerOrderKind.Hold, id, Seconds: DialFade));

    public void Stop(uint id) => Send(new MixerOrder(MixerOrderKind.Stop, id, Seconds: DialFade));

    public void Stop(Playing playing, float fade) => Send(new MixerOrder(MixerOrderKind.Stop, playing.Id, Seconds: fade));

    /// <summary>After a dial was turned.</summary>
    public void Refresh(Playing playing)
    {
        Send(new MixerOrder(MixerOrderKind.Turn, playing.Id, Gain: GainOf(playing), Seconds: DialFade));
        Dull(playing);
    }

    public void Duck(float decibels, float seconds) =>
        Send(new MixerOrder(MixerOrderKind.Duck, Gain: Gain(-decibels), Seconds: seconds));

    public void Pause() => Send(new MixerOrder(MixerOrderKind.Pause));
    public void Resume() => Send(new MixerOrder(MixerOrderKind.Resume));

    private Task<Sound?> Read(Playing playing) => banks.Read(playing.Take.Sound, isLong: playing.Event.IsMusic);

    private void Dull(Playing playing)
    {
        if (!playing.Event.IsMusic) return;
        Send(new MixerOrder(MixerOrderKind.Dull, Gain: dials.Share(SoundDials.MusicFilter, playing.Emitter)));
    }

    private void Send(in MixerOrder order) => _mixer?.Send(order);

    /// <summary>Half a volume is heard as half when it is squared.</summary>
    private float GainOf(Playing playing)
    {
        var volume = dials.Share(playing.Event.IsMusic ? SoundDials.MusicVolume : SoundDials.EffectVolume, playing.Emitter);
        return volume * volume * Gain(-playing.Softness);
    }

    private static float Gain(float decibels) => MathF.Pow(10, decibels / 20);
}
