namespace Zorpa;

/// <summary>How a clip is to be played.</summary>
public sealed class AudioInfo
{
    /// <param name="folderPath">With its last slash; everything stays as it is when no sound of that name lies there.</param>
    public AudioInfo(string clipName, string folderPath, bool isLoop = false, float volume = 1, float pitchMin = 1, float pitchMax = 1)
    {
        if (Host.Current.Assets.Find<AssetFile>(folderPath + clipName) is not { } file) return;
        AudioClip = new AudioClip(clipName, new Sound(file.ReadBytes()));
        (IsLoop, Volume, PitchMin, PitchMax) = (isLoop, volume, pitchMin, pitchMax);
    }

    public AudioClip? AudioClip { get; }
    public float Volume { get; }
    public bool IsLoop { get; }

    // For callers who vary the pitch themselves.
    public float PitchMin { get; }
    public float PitchMax { get; }
}
