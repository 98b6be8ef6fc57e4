namespace Zorpa.Engine;

public enum TransferState
{
    Running,
    Complete,

    /// <summary>The server answered with an error.</summary>
    Refused,

    ConnectionTimedOut,
    Failed,

    /// <summary>The disk is full, or the file can't be written for another reason.</summary>
    NotWritten,

    Stopped,
}
