namespace Zorpa.ContentBuild;

/// <summary>A finished sound.</summary>
/// <param name="Sides">One, or left and right.</param>
/// <param name="LoopStart">Where it goes on after its end; null when it simply ends.</param>
/// <param name="Beginnings">The samples at which it may begin, if not always with the first.</param>
internal sealed record Recording(double[][] Sides, int? LoopStart, params int[] Beginnings)
{
    public byte[] Pack() => SoundPacker.Pack(Sides, LoopStart, Beginnings);
}
