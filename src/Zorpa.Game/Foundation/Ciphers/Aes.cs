using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

/// <summary>
/// Hides texts from whoever opens a file out of curiosity. It protects nothing: the password lies in the program, and the same
/// text always looks the same, so that a hidden key can be found again. Secrets belong elsewhere.
/// </summary>
public sealed class Aes : ICrypto
{
    private const string DefaultPassword = "d2VucmkgaGlkIHRoZSBjaHVycm9zIGJlaGluZCBib2F0";
    private const string DefaultSalt = "sprinkles!on?top-of(it)all;";
    private const int Rounds = 1000, KeyLength = 32, VectorLength = 16;

    private readonly byte[] _key;
    private readonly byte[] _vector;

    public Aes(string salt = DefaultSalt) : this(DefaultPassword, salt) { }

    public Aes(string password, string salt)
    {
        var bytes = Rfc2898DeriveBytes.Pbkdf2(
            password, Encoding.UTF8.GetBytes(salt), Rounds, HashAlgorithmName.SHA1, KeyLength + VectorLength);
        (_key, _vector) = (bytes[..KeyLength], bytes[KeyLength..]);
    }

    public string Encrypt(string text)
    {
        using var cipher = CreateCipher();
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(text), _vector));
    }

    public string Decrypt(string text)
    {
        using var cipher = CreateCipher();
        return Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(text), _vector));
    }

    /// <summary>One for each text: games on other threads hide theirs at the same time.</summary>
    private System.Security.Cryptography.Aes CreateCipher()
    {
        var cipher = System.Security.Cryptography.Aes.Create();
        cipher.Key = _key;
        return cipher;
    }
}
