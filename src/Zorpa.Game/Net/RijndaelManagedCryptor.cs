/*
 * Encrypts UTF-8 text with AES in CBC mode under the key and vector set at construction; the
 * string methods wrap the byte methods in Base64.
 */
using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

/// <summary>The cipher whose key and vector come as texts.</summary>
public sealed class RijndaelManagedCryptor : ICryptor
{
    private readonly SymmetricAlgorithm _rijndael = System.Security.Cryptography.Aes.Create();

    /// <summary>
    /// The vector must come out as 16 bytes, or the assignment throws.
    /// </summary>
    public RijndaelManagedCryptor(string key, string iv) =>
        (_rijndael.Key, _rijndael.IV) = (StringCryptor.ToAesKey(key), StringCryptor.ToAesKey(iv));

    /// <summary>
    /// Padding is always added: 16 bytes of text become 32.
    /// </summary>
    public byte[] Encrypt(string plainText) => _rijndael.EncryptCbc(Encoding.UTF8.GetBytes(plainText), _rijndael.IV);

    public string Decrypt(byte[] cipherText) => Encoding.UTF8.GetString(_rijndael.DecryptCbc(cipherText, _rijndael.IV));

    public string EncryptString(string plainText) => Convert.ToBase64String(Encrypt(plainText));

    public string DecryptString(string cipherText) => Decrypt(Convert.FromBase64String(cipherText));
}
