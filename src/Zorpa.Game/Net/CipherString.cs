namespace Zorpa;

/// <summary>A text that lies enciphered in memory. Each is only equal to itself, whatever it says.</summary>
public sealed class CipherString(string plainText)
{
    private readonly byte[] _cipheredStream = StringCryptor.ToCipherCode(plainText);

    public static CipherString operator +(CipherString start, string end) => new($"{start}{end}");

    public static CipherString operator +(CipherString start, long end) => new($"{start}{end}");

    public override string ToString() => StringCryptor.ToPlainCode(_cipheredStream);
}
