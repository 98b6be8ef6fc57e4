/*
 * Checks the packed text format and the ciphers for packets and stored text. Compressor turns text
 * into Base64 of a four-byte length followed by a gzip stream, and StringCryptor encrypts and
 * decrypts. Tests go there and back, or read one side with other code.
 */
using System.IO.Compression;

namespace Zorpa.Tests;

public sealed class DataFileFormatTests : GameTest
{
    [Theory]
    [InlineData("")]
    [InlineData("abc")]
    [InlineData("ほし ⭐ ดาว")]
    [InlineData(null)]
    public void A_text_comes_back_as_it_was(string? text)
    {
        // Null stands for a text too long for an attribute: 30,000 numbers with commas, 168,890
        // characters.
        text ??= string.Concat(Enumerable.Range(0, 30_000).Select(i => $"{i},"));
        Assert.Equal(text, Compressor.Decompress(Compressor.Compress(text)));
    }

    [Fact]
    public void A_text_is_packed_behind_its_length()
    {
        var packed = Convert.FromBase64String(Compressor.Compress("abc"));
        // The length is stored with its lowest byte first, so 3 becomes 3, 0, 0, 0.
        Assert.Equal([3, 0, 0, 0], packed[..4]);
        using var gzip = new GZipStream(new MemoryStream(packed[4..]), CompressionMode.Decompress);
        using var reader = new StreamReader(gzip);
        Assert.Equal("abc", reader.ReadToEnd());
    }

    /// <summary>Written by another program, with the phrases that every build has.</summary>
    [Fact]
    public void Files_of_the_content_server_can_be_read() => Assert.Equal("Wenri は 8 🐾", Compressor.Decompress(StringCryptor.ToPlainTable(
        Convert.FromBase64String("nwSDBj8LeymqcUF8n6Ij19X0peJN2o66tLlDEczMLgs/BpArCT3RpE2R95ZeX1RStGXOQbcYAHtzOYfYF69FeA=="))));

    [Theory]
    [InlineData(0, 255)] // too short for what follows
    [InlineData(3, 127)] // two gigabytes
    [InlineData(3, 255)] // less than nothing
    [InlineData(-8, 77)] // another checksum
    public void A_damaged_text_is_an_error(int place, byte value)
    {
        var packed = Convert.FromBase64String(Compressor.Compress("abc"));
        // A negative place counts from the end, where gzip keeps a four-byte checksum and a
        // four-byte size; -8 is the checksum's first byte. Place 3 is the length's highest byte,
        // so 255 there makes it negative.
        packed[place < 0 ? packed.Length + place : place] = value;
        Assert.ThrowsAny<Exception>(() => Compressor.Decompress(Convert.ToBase64String(packed)));
    }

    [Fact]
    public void Packets_are_read_with_the_key_that_the_server_told()
    {
        StringCryptor.SetPacketKey("key", "iv");
        var packet = StringCryptor.PacketEncrypt("ほし");
        Assert.Equal("ほし", new RijndaelManagedCryptor("key", "iv").Decrypt(packet));
        Assert.Equal("ほし", StringCryptor.PacketDecrypt(packet));
        Assert.NotEqual(packet, StringCryptor.ToCipherCode("ほし"));
        Assert.Equal("ほし", StringCryptor.ToPlainCode(StringCryptor.ToCipherCode("ほし")));
    }
}
