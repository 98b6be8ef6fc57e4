namespace Zorpa;

/// <summary>A film of the content.</summary>
[Later("films")]
public sealed class VideoClip;
