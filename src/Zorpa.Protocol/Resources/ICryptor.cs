namespace Zorpa;

/// <summary>Turns texts into bytes that only the same cipher reads.</summary>
public interface ICryptor
{
    byte[] Encrypt(string plainText);

    string Decrypt(byte[] cipherText);
}
