/*
 * Begins every clip in Begin, which makes an object with a sound source and lists it in
 * _activeAudio with its own volume and last step. OnUpdate then does the rest: it moves the common
 * volume factor, drops entries whose source is gone, sets the volumes and destroys what has run
 * out. Music and loops have no last step and stay until they are stopped. The switches for music
 * and effects act on what plays now and are asked again when something new begins.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>
/// Plays single clips, each from an object of its own: one piece of music, effects, and a voice for which everything else becomes
/// softer. The game itself is heard through <see cref="SoundManager"/>.
/// </summary>
public sealed class AudioManager : Singleton<AudioManager>
{
    /// <summary>How much softer or louder the others become in a step.</summary>
    private const float VolumeStep = 0.1f;

    /// <summary>
    /// The share of their volume that others keep under a voice; from 1 it takes about eight
    /// updates to get there.
    /// </summary>
    private const float VolumeMin = 0.2f;

    /// <summary>
    /// Grows only in Begin and shrinks only in OnUpdate, so a destroyed source can stay listed
    /// until the next update.
    /// </summary>
    private readonly List<ClipInfo> _activeAudio = [];
    private AudioInfo? _mainBgm;
    private SoundSource? _activeMusic;
    private SoundSource? _activeVoiceOver;
    /// <summary>
    /// Both switches begin off: until SetBGM and SetSFX turn them on, PlayBGM pauses the music it
    /// begins and PlaySFX mutes its effects.
    /// </summary>
    private bool _isBgmOn;
    private bool _isSfxOn;
    /// <summary>
    /// Multiplies the volume of every listed source but the voice; stays between VolumeMin and 1.
    /// </summary>
    private float _volumeMod = 1;

    /// <summary>Swallows the next effect.</summary>
    public bool IsFirstPlayMute { get; set; }

    public void SetBGM(bool isOn)
    {
        _isBgmOn = isOn;
        if (isOn) UnpauseMusic();
        else PauseMusic();
    }

    public void SetSFX(bool isOn)
    {
        _isSfxOn = isOn;
        MuteSFX(!isOn);
    }

    public void PauseMusic() => _activeMusic?.Pause();

    public void UnpauseMusic()
    {
        // Only paused music goes on; calling Play on music in any other state is avoided.
        if (_activeMusic is { IsPaused: true }) _activeMusic.Play();
    }

    public void MuteSFX(bool isMuted)
    {
        // Everything listed except the music is meant, a running voice too.
        foreach (var (source, _, _) in _activeAudio)
            if (source != _activeMusic) source.IsMuted = isMuted;
    }

    /// <summary>What plays already isn't begun again.</summary>
    public void PlayBGM(AudioInfo? info)
    {
        // Returns when there is no clip, or when music of the same name still exists, even if it
        // is paused.
        if (info?.AudioClip is not { } clip || _activeMusic.Exists() && _mainBgm?.AudioClip?.Name == clip.Name) return;
        // PlayMusic only replaces the field, so the earlier music has to be ended here or it would
        // play on.
        if (_activeMusic.Exists()) _activeMusic.Object.Destroy();
        _mainBgm = info;
        PlayMusic(clip, info.Volume, info.IsLoop);
        // Begun first and then paused, so that SetBGM(true) finds music it can continue.
        if (!_isBgmOn) PauseMusic();
    }

    /// <summary>
    /// Only begins the clip; PlayBGM ends the earlier music and heeds the switch.
    /// </summary>
    public SoundSource PlayMusic(AudioClip clip, float volume, bool isLoop) =>
        _activeMusic = PlayLoopOrNot(clip, Object, volume, isLoop);

    /// <summary>Null when nothing is to be heard.</summary>
    public SoundSource? PlaySFX(AudioInfo? info)
    {
        // Comes before the flag is looked at, so a null doesn't use up the muted first play.
        if (info is null) return null;
        if (!IsFirstPlayMute) return PlaySFX(info, Object);
        IsFirstPlayMute = false;
        return null;
    }

    public SoundSource? PlaySFX(AudioInfo info, SceneObject emitter) =>
        info.AudioClip is { } clip ? PlaySFX(clip, emitter, info.Volume, info.IsLoop) : null;

    public SoundSource PlaySFX(AudioClip clip, SceneObject emitter, float volume, bool isLoop)
    {
        var source = isLoop ? PlayLoop(clip, emitter, volume) : Play(clip, emitter, volume);
        // Muted instead of left out, so a loop begun while effects are off can be heard once they
        // are turned on.
        source.IsMuted = !_isSfxOn;
        return source;
    }

    public SoundSource Play(AudioClip clip, SceneObject emitter, float volume)
    {
        var source = Play(clip, emitter.Transform.Position, volume);
        source.Object.SetParent(emitter);
        return source;
    }

    /// <summary>Its object goes when the clip is over.</summary>
    public SoundSource Play(AudioClip clip, Vector3 position, float volume) =>
        Begin(clip, position, volume, isLoop: false, Host.Clock.Step + (long)(clip.Seconds * Clock.StepsPerSecond));

    public SoundSource PlayLoop(AudioClip clip, SceneObject emitter, float volume) =>
        PlayLoopOrNot(clip, emitter, volume, isLoop: true);

    /// <summary>Everything else is softer until it is over.</summary>
    public SoundSource PlayVoiceOver(AudioClip clip, float volume) => _activeVoiceOver = Play(clip, Object, volume);

    public void StopSound(SoundSource source)
    {
        // Only sources begun here and still listed can be stopped; others just give a warning.
        if (_activeAudio.Exists(active => active.Source == source)) source.Object.Destroy();
        else Host.Log.Warning(this, $"Error trying to stop audio source {source}");
    }

    public void ResumeSFX(SoundSource source)
    {
        source.IsMuted = !_isSfxOn;
        source.Play();
    }

    public void PauseSFX(SoundSource source) => source.Pause();

    /// <summary>
    /// Leaves the object in place, unlike StopSound, which destroys it.
    /// </summary>
    public void StopSFX(SoundSource source) => source.Stop();

    protected override void OnUpdate()
    {
        // Moves by one VolumeStep per update: down while the voice exists, up again afterwards.
        _volumeMod = Math.Clamp(_volumeMod + (_activeVoiceOver.Exists() ? -VolumeStep : VolumeStep), VolumeMin, 1);
        _activeAudio.RemoveAll(active => !active.Source.Exists());
        foreach (var (source, volume, lastStep) in _activeAudio)
        {
            // Starts from the volume given at the beginning, not the present one, or the factor
            // would pile up: 0.5 under a voice settles at 0.5 * 0.2 = 0.1. A volume set from
            // outside is overwritten here.
            if (source != _activeVoiceOver) source.Volume = volume * _volumeMod;
            // The entry stays until a later update removes it, so the list isn't changed while it
            // is walked.
            if (Host.Clock.Step >= lastStep) source.Object.Destroy();
        }
    }

    /// <summary>Stays after its end, until somebody stops it.</summary>
    private SoundSource PlayLoopOrNot(AudioClip clip, SceneObject emitter, float volume, bool isLoop)
    {
        var source = Begin(clip, emitter.Transform.Position, volume, isLoop);
        source.Object.SetParent(emitter);
        return source;
    }

    /// <summary>
    /// Without a last step the clip gets long.MaxValue, which the clock doesn't reach, so OnUpdate
    /// leaves it alone.
    /// </summary>
    private SoundSource Begin(AudioClip clip, Vector3 position, float volume, bool isLoop, long lastStep = long.MaxValue)
    {
        var source = new SceneObject($"Audio: {clip.Name}").Add<SoundSource>();
        source.Transform.Position = position;
        (source.Sound, source.Volume, source.IsLoop) = (clip.Sound, volume, isLoop);
        source.Play();
        _activeAudio.Add(new ClipInfo(source, volume, lastStep));
        return source;
    }

    private readonly record struct ClipInfo(SoundSource Source, float DefaultVolume, long LastStep);
}
