namespace Zorpa;

/// <summary>Why a file didn't arrive, or a run didn't begin.</summary>
public enum DownloadError
{
    NoError = 0,
    NoConnection = -1,
    FileStreamError = -3,
    ConnectionTimedOut = -4,
    RequestTimeOut = -5,
    Aborted = -6,
    AlreadyRunning = -7,
    UnexpectedError = -999,
}
