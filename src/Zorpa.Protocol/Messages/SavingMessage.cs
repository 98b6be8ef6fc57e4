namespace Zorpa;

/// <summary>A reply that keeps a copy of itself on the device.</summary>
public abstract class SavingMessage : Message
{
    /// <summary>Writes a text under a name. The game says how; the server keeps nothing this way.</summary>
    public static Action<string, string> Store { get; set; } = (_, _) => { };

    public override void Save(string uri) => Store(uri, ObjectMapper.Write(this));
}
