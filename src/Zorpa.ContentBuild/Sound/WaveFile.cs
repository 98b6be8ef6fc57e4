/*
 * Packs samples into a RIFF file in memory: a header of 44 bytes, then the sides interleaved
 * sample by sample.
 */
using System.Buffers.Binary;

namespace Zorpa.ContentBuild.Sound;

/// <summary>Finished sounds as plain 16-bit waves, which keep the exact number of samples.</summary>
internal static class WaveFile
{
    private const int HeaderLength = 44;

    public static byte[] Write(params double[][] sides)
    {
        // In bytes: two sides of 1000 samples make 4000, and a file of 4044. The first side sets
        // the length for all, so no other may be shorter.
        var length = sides[0].Length * sides.Length * 2;
        var file = new byte[HeaderLength + length];
        var header = file.AsSpan();
        "RIFF"u8.CopyTo(header);
        // RIFF counts what follows its first 8 bytes, 4036 in that example.
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], HeaderLength - 8 + length);
        "WAVEfmt "u8.CopyTo(header[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], (short)sides.Length);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], Acoustics.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], Acoustics.Rate * sides.Length * 2);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], (short)(sides.Length * 2));
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], 16);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], length);

        var place = HeaderLength;
        for (var i = 0; i < sides[0].Length; i++)
        {
            foreach (var side in sides)
            {
                // Clamped before the cast, so that 1.2 becomes 32767 instead of wrapping round to
                // a negative value.
                var value = (short)Math.Clamp(Math.Round(side[i] * 32767), short.MinValue, short.MaxValue);
                BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(place), value);
                place += 2;
            }
        }
        return file;
    }
}
