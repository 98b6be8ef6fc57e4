using System.Collections.Concurrent;

namespace Zorpa.Engine;

/// <summary>
/// Adds up what sounds. The main thread sends orders, the thread of the sound device takes samples; neither ever waits
/// for the other, and taking makes no garbage.
/// </summary>
public sealed class Mixer
{
    /// <summary>Enough for all that may sound at once, and for what it replaced and is just fading.</summary>
    private const int VoiceCount = 2 * EffectRules.Most;

    private const int Stretch = 256;
    private const float PauseFade = 0.03f, ResumeFade = 0.3f, DullFade = 0.25f;

    /// <summary>In decibels. Devices that change the rate of the samples need the rest.</summary>
    private const double Ceiling = -3;

    private readonly ConcurrentQueue<MixerOrder> _orders = new();
    private readonly Voice[] _voices = new Voice[VoiceCount];
    private readonly Dullness _dullness = new();
    private readonly float[][] _effects = [new float[Stretch], new float[Stretch]];
    private readonly float[][] _music = [new float[Stretch], new float[Stretch]];
    private readonly Limiter _limiter = new(Ceiling);

    /// <summary>The sum waits here until the limiter knows what follows.</summary>
    private readonly float[] _waiting = new float[2 * Limiter.Ahead];

    private int _waitingPlace;
    private Ramp _musicGain = new(1);
    private Ramp _gain = new(1);

    internal Mixer()
    {
        for (var i = 0; i < VoiceCount; i++) _voices[i] = new Voice();
    }

    internal void Send(in MixerOrder order) => _orders.Enqueue(order);

    /// <summary>The next samples, left and right in turn, at <see cref="Sound.Rate"/>.</summary>
    public void Fill(Span<float> stereo)
    {
        while (_orders.TryDequeue(out var order)) Obey(order);
        while (stereo.Length > 0)
        {
            var stretch = stereo[..Math.Min(stereo.Length, 2 * Stretch)];
            // Paused is not only silent: everything waits where it is.
            if (_gain is { IsStill: true, Value: 0 }) stretch.Clear();
            else FillStretch(stretch);
            Limit(stretch);
            stereo = stereo[stretch.Length..];
        }
    }

    private void FillStretch(Span<float> stereo)
    {
        var length = stereo.Length / 2;
        Span<float> left = _effects[0].AsSpan(0, length), right = _effects[1].AsSpan(0, length);
        Span<float> musicLeft = _music[0].AsSpan(0, length), musicRight = _music[1].AsSpan(0, length);
        left.Clear();
        right.Clear();
        musicLeft.Clear();
        musicRight.Clear();
        foreach (var voice in _voices)
        {
            if (voice.Id == 0) continue;
            if (voice.IsMusic) voice.AddTo(musicLeft, musicRight);
            else voice.AddTo(left, right);
        }
        _dullness.Pass(musicLeft, musicRight);
        for (var i = 0; i < length; i++)
        {
            var (gain, musicGain) = (_gain.Next(), _musicGain.Next());
            stereo[2 * i] = gain * (left[i] + musicGain * musicLeft[i]);
            stereo[2 * i + 1] = gain * (right[i] + musicGain * musicRight[i]);
        }
    }

    private void Limit(Span<float> stereo)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var gain = (float)_limiter.Next(Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1])));
            var waiting = _waiting.AsSpan(_waitingPlace, 2);
            (stereo[i], waiting[0]) = (gain * waiting[0], stereo[i]);
            (stereo[i + 1], waiting[1]) = (gain * waiting[1], stereo[i + 1]);
            _waitingPlace = (_waitingPlace + 2) % _waiting.Length;
        }
    }

    private void Obey(in MixerOrder order)
    {
        switch (order.Kind)
        {
            case MixerOrderKind.PlayEffect or MixerOrderKind.PlayMusic:
                Find(0)?.Start(order.Id, order.Sound!, order.Kind == MixerOrderKind.PlayMusic, order.Gain, order.Seconds);
                break;
            case MixerOrderKind.Turn: Find(order.Id)?.Turn(order.Gain, order.Seconds); break;
            case MixerOrderKind.Hold: Find(order.Id)?.Hold(order.Seconds); break;
            case MixerOrderKind.Stop: Find(order.Id)?.End(order.Seconds); break;
            case MixerOrderKind.Duck: _musicGain.MoveTo(order.Gain, order.Seconds); break;
            case MixerOrderKind.Dull: _dullness.MoveTo(order.Gain, DullFade); break;
            case MixerOrderKind.Pause: _gain.MoveTo(0, PauseFade); break;
            case MixerOrderKind.Resume: _gain.MoveTo(1, ResumeFade); break;
        }
    }

    private Voice? Find(uint id)
    {
        foreach (var voice in _voices)
            if (voice.Id == id) return voice;
        return null;
    }
}
