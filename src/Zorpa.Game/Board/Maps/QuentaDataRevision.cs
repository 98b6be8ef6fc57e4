namespace Zorpa;

/// <summary>What all stage maps have in common, however old they are.</summary>
public abstract class QuentaDataRevision : Message
{
    public int Revision { get; set; }
}
