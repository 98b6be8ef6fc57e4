namespace Zorpa;

/// <summary>The game's three ciphers: for addresses in memory, for data files and for packets.</summary>
public static class StringCryptor
{
    /// <summary>Another key at every start, so nothing it made can be kept.</summary>
    private static readonly AesCrypto CodeCryptor = new();

    private static Packets Current => Host.Current.Service<Packets>();

    public static byte[] ToCipherCode(string text) => CodeCryptor.Encrypt(text);

    public static string ToPlainCode(byte[] bytes) => CodeCryptor.Decrypt(bytes);

    public static byte[] ToCipheredTable(string text) => TableFile.Cryptor.Encrypt(text);

    public static string ToPlainTable(byte[] bytes) => TableFile.Cryptor.Decrypt(bytes);

    public static byte[] PacketEncrypt(string text) => Current.Cryptor.Encrypt(text);

    public static string PacketDecrypt(byte[] bytes) => Current.Cryptor.Decrypt(bytes);

    /// <summary>As a server told it.</summary>
    public static void SetPacketKey(string key, string iv) => Current.Cryptor = new RijndaelManagedCryptor(key, iv);

    public static byte[] ToAesKey(string key) => AesCrypto.ToAesKey(key);

    private sealed class Packets
    {
        public ICryptor Cryptor { get; set; } = new AesCrypto();
    }
}
