/*
 * Passes texts on to the cipher it holds; the two shorter constructors make an Aes for it, with or
 * without a salt.
 */
namespace Zorpa;

/// <param name="crypto">Without one, every text becomes empty.</param>
public sealed class CryptoManager(ICrypto? crypto)
{
    public CryptoManager() : this(new Aes()) { }

    public CryptoManager(string salt) : this(new Aes(salt)) { }

    public string Encrypt(string text) => crypto?.Encrypt(text) ?? "";

    public string Decrypt(string text) => crypto?.Decrypt(text) ?? "";
}
