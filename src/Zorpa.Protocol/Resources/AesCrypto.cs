using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

/// <summary>AES with a key of its own, or with a given one.</summary>
public sealed class AesCrypto(byte[] key, byte[] iv) : ICryptor
{
    /// <summary>Of a key that is drawn here, and of the block, in bits.</summary>
    public const int KEY_SIZE = 256, BLOCK_SIZE = 128;

    public AesCrypto() : this(RandomNumberGenerator.GetBytes(KEY_SIZE / 8), RandomNumberGenerator.GetBytes(BLOCK_SIZE / 8)) { }

    /// <summary>A key, or a vector, of any text.</summary>
    public static byte[] ToAesKey(string key) => MD5.HashData(Encoding.UTF8.GetBytes(key));

    public byte[] Encrypt(string plainText)
    {
        using var aes = Open();
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), iv);
    }

    public string Decrypt(byte[] cipherText)
    {
        using var aes = Open();
        using var reader = new StreamReader(new MemoryStream(aes.DecryptCbc(cipherText, iv)));
        return reader.ReadToEnd();
    }

    /// <summary>One for each call, because hosts on several threads share a cipher.</summary>
    private Aes Open()
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
