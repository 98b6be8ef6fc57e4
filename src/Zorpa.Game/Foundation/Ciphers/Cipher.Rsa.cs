using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

// For whoever has the other half of a pair of keys.
public static partial class Cipher
{
    public static byte[] RSAEnc(string text, byte[] modulus, byte[] exponent, bool useOaep) =>
        RSAEnc(Encoding.UTF8.GetBytes(text), modulus, exponent, useOaep);

    public static byte[] RSAEnc(byte[] content, byte[] modulus, byte[] exponent, bool useOaep)
    {
        using var rsa = InitRSAProvider(new RSAParameters { Modulus = modulus, Exponent = exponent });
        return rsa.Encrypt(content, useOaep);
    }

    /// <summary>Null when the key doesn't open it.</summary>
    /// <param name="key">With its private part.</param>
    public static byte[]? RSADec(byte[] content, RSAParameters key, bool useOaep)
    {
        try
        {
            using var rsa = InitRSAProvider(key);
            return rsa.Decrypt(content, useOaep);
        }
        catch (CryptographicException error)
        {
            Host.Current.Log.Warning(null, $"This key doesn't open what was encrypted: {error.Message}");
            return null;
        }
    }

    /// <summary>The key goes with the provider; the system keeps none.</summary>
    public static RSACryptoServiceProvider InitRSAProvider(RSAParameters parameters)
    {
        var rsa = new RSACryptoServiceProvider { PersistKeyInCsp = false };
        rsa.ImportParameters(parameters);
        return rsa;
    }
}
