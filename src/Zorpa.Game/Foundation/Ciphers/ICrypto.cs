namespace Zorpa;

/// <summary>Turns texts into unreadable ones, and back.</summary>
public interface ICrypto
{
    string Encrypt(string text);

    string Decrypt(string text);
}
