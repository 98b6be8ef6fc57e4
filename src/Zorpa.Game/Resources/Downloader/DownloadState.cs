namespace Zorpa;

/// <summary>What one file's download is at.</summary>
public enum DownloadState
{
    Idle = 0,
    Processing = -1,
    Finished = -2,
    CheckingFile = -3,

    Error = -10,
    Aborted = -11,

    /// <summary>Nothing came for too long.</summary>
    RequestTimedOut = -12,
    ConnectionTimedOut = -13,
    NoConnection = -14,

    FileStreamError = -21,
    ChecksumError = -22,

    /// <summary>It was tried often enough.</summary>
    FatalError = -23,
}
