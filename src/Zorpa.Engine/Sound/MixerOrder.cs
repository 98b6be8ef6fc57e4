namespace Zorpa.Engine;

/// <summary>What the main thread wants of the mixer.</summary>
/// <param name="Id">Of the sound it is about.</param>
/// <param name="Gain">The loudness to reach.</param>
/// <param name="Seconds">How long it takes.</param>
internal readonly record struct MixerOrder(
    MixerOrderKind Kind, uint Id = 0, Sound? Sound = null, float Gain = 1, float Seconds = 0);

internal enum MixerOrderKind
{
    PlayEffect,
    PlayMusic,
    /// <summary>Also lets go on what was held.</summary>
    Turn,
    Hold,
    Stop,
    Duck,
    Dull,
    Pause,
    Resume,
}
