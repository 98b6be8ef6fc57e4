namespace Zorpa.ContentBuild;

/// <summary>A finished sound.</summary>
/// <param name="Sides">One, or left and right.</param>
/// <param name="LoopStart">Where it goes on after its end; null when it simply ends.</param>
internal sealed record Recording(double[][] Sides, int? LoopStart)
{
    public byte[] Pack() => SoundPacker.Pack(Sides, LoopStart);
}
