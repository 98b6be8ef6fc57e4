/*
 * Encrypts and decrypts bytes with AES in CBC mode, and makes the keys and digests that go with
 * it. Each public overload narrows its input down to bytes and a configured cipher object, which
 * the private Encrypt or Decrypt uses once and disposes. Keys come either from MakeKey, which
 * hashes a name with a time, or straight from a text. Both sides must use the same key and the
 * same IV.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

/// <summary>
/// Small ciphers and digests. With keys that lie in the program they hide things, and protect none; nothing here is for passwords
/// or money.
/// </summary>
public static partial class Cipher
{
    /// <summary>
    /// Both count bits; the code divides KeySize by 8 to get the 16 bytes of a key.
    /// </summary>
    public const int BlockSize = 128, KeySize = 128;
    /// <summary>
    /// Used as UTF-8 text, not decoded as hex: its 16 characters give the 16 bytes that an AES
    /// block takes. An IV of another length throws when it is set.
    /// </summary>
    public const string DefaultIV = "5e1f8a3c90b7d246";

    private const string DefaultKey = "8visitors1town0wrecks";

    /// <summary>A key of this user and moment.</summary>
    public static CipherKeyModel CreateKey(string unique) =>
        CreateKey(unique, Host.Current.Clock.UtcNow.UtcDateTime.ToTimeStamp());

    /// <summary>
    /// The time goes into the key and is kept beside it, so whoever knows both it and the unique
    /// text can make the same key again.
    /// </summary>
    public static CipherKeyModel CreateKey(string unique, long timestamp, string iv = DefaultIV) =>
        new(timestamp, MakeKey(unique, timestamp), iv);

    /// <summary>
    /// SHA-1 gives 20 bytes, of which the first 16 become the key. Changing the order of the parts
    /// or the culture's number format would give other keys for the same input.
    /// </summary>
    public static byte[] MakeKey(string unique, long timestamp) =>
        SHA1Sum(string.Create(CultureInfo.InvariantCulture, $"{unique}{timestamp}{DefaultKey}"))[..(KeySize / 8)];

    public static byte[] SHA1Sum(string text) => SHA1.HashData(Encoding.UTF8.GetBytes(text));

    public static string Md5(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    public static SymmetricAlgorithm CreateRijndaelMgr(byte[] key, string iv = DefaultIV) =>
        CreateCipher(key, Encoding.UTF8.GetBytes(iv));

    /// <summary>The key is the beginning of the text, and begins the cipher as well.</summary>
    public static SymmetricAlgorithm GetRijndaelManaged(string key)
    {
        var bytes = Encoding.UTF8.GetBytes(key);
        // A short text is filled up with zero bytes and a long one is cut: "abc" becomes 3 bytes
        // and 13 zeros.
        Array.Resize(ref bytes, KeySize / 8);
        return CreateCipher(bytes, bytes);
    }

    public static byte[] EncryptAES128(byte[] content, byte[] key, string iv = DefaultIV) =>
        Encrypt(content, CreateRijndaelMgr(key, iv));

    public static byte[] EncryptAES128(byte[] content, CipherKeyModel key) => EncryptAES128(content, key.Key, key.IV);

    public static byte[] EncryptAES128(string text, byte[] key) => EncryptAES128(Encoding.UTF8.GetBytes(text), key);

    public static byte[] DecryptAES128(byte[] content, byte[] key, string iv = DefaultIV) =>
        Decrypt(content, CreateRijndaelMgr(key, iv));

    public static byte[] DecryptAES128(byte[] content, CipherKeyModel key) => DecryptAES128(content, key.Key, key.IV);

    /// <param name="base64">Encrypted bytes are no text by themselves.</param>
    public static byte[] DecryptAES128(string base64, byte[] key) => DecryptAES128(Convert.FromBase64String(base64), key);

    public static byte[] Encrypt(byte[] content, string key) => Encrypt(content, GetRijndaelManaged(key));

    public static byte[] Decrypt(byte[] content, string key) => Decrypt(content, GetRijndaelManaged(key));

    private static SymmetricAlgorithm CreateCipher(byte[] key, byte[] iv)
    {
        // The full name is needed because Aes alone means this namespace's own class.
        var cipher = System.Security.Cryptography.Aes.Create();
        (cipher.Key, cipher.IV) = (key, iv);
        return cipher;
    }

    private static byte[] Encrypt(byte[] content, SymmetricAlgorithm cipher)
    {
        // Takes over the cipher and disposes it, so callers pass a new one each time. The default
        // padding adds 1 to 16 bytes: 16 bytes of content become 32, and none become 16.
        using (cipher) return cipher.EncryptCbc(content, cipher.IV);
    }

    private static byte[] Decrypt(byte[] content, SymmetricAlgorithm cipher)
    {
        // Throws a CryptographicException when the length is no multiple of 16 or the padding
        // doesn't fit.
        using (cipher) return cipher.DecryptCbc(content, cipher.IV);
    }
}
