namespace Zorpa;

/// <summary>How tables and texts lie in files: made small, then enciphered.</summary>
public static class TableFile
{
    public static AesCrypto Cryptor { get; } =
        new(AesCrypto.ToAesKey(BuildSetting.Read("TableKey")), AesCrypto.ToAesKey(BuildSetting.Read("TableIv")));

    public static byte[] Write(string text) => Cryptor.Encrypt(Compressor.Compress(text));

    public static string Read(byte[] bytes) => Compressor.Decompress(Cryptor.Decrypt(bytes));
}
