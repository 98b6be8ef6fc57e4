/*
 * Feeds the mixer's samples to the default playback device. The constructor opens a stream and
 * connects a mixer; from then on SDL asks for data through the static Pull, which finds its
 * speaker by a handle and lets the instance method fill and hand over samples.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>Plays what a host lets sound on the system's device. Without one the game is silent, and else the same.</summary>
public sealed unsafe class Speaker : IDisposable
{
    private readonly float[] _samples = new float[2048];
    private readonly Mixer? _mixer;
    private readonly SDL_AudioStream* _stream;
    private GCHandle _self;

    public Speaker(Host host)
    {
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _self = GCHandle.Alloc(this);
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Sound.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Pull, GCHandle.ToIntPtr(_self));
        if (_stream is null)
        {
            host.Log.Warning(null, $"There is no sound: {SDL_GetError()}");
            return;
        }
        // The stream opens paused, so the mixer is in place before Pull first needs it.
        _mixer = host.Sounds.Connect();
        SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Dispose()
    {
        if (_stream is not null) SDL_DestroyAudioStream(_stream);
        // Only after the stream is gone, as its callback finds the speaker through this handle.
        _self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>The device's own thread asks for so many more bytes.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Pull(nint speaker, SDL_AudioStream* stream, int more, int all) =>
        ((Speaker)GCHandle.FromIntPtr(speaker).Target!).Pull(more);

    private void Pull(int bytes)
    {
        while (bytes > 0)
        {
            // Rounds up to whole stereo frames of 8 bytes: 100 bytes become 26 samples, or 104
            // bytes. The buffer holds 8192 bytes, so larger requests take several rounds.
            var samples = _samples.AsSpan(0, Math.Min(_samples.Length, (bytes + 7) / 8 * 2));
            _mixer!.Fill(samples);
            fixed (float* start = samples) SDL_PutAudioStreamData(_stream, (nint)start, samples.Length * sizeof(float));
            bytes -= samples.Length * sizeof(float);
        }
    }
}
