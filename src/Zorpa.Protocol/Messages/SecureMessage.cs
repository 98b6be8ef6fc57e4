namespace Zorpa;

/// <summary>A request whose body only the server can read.</summary>
public abstract class SecureMessage : Message
{
    /// <summary>Enciphers a text for the server. The game says how, since it learns the key when it logs in.</summary>
    public static Func<string, byte[]> Encrypt { get; set; } =
        _ => throw new InvalidOperationException("Nothing enciphers yet: set SecureMessage.Encrypt first.");

    public override byte[] ToByte() => Encrypt(Convert.ToBase64String(base.ToByte()));
}
