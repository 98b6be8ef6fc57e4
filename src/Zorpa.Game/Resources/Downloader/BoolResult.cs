namespace Zorpa;

/// <summary>How the request for a list ended, for the routine that waits for it.</summary>
public sealed class BoolResult : OutResult<bool>
{
    public DownloadListError error { get; private set; }
    public string? errorMessage { get; private set; }

    public bool IsSuccess() => value;

    public bool IsFailed() => !value;

    public void SetSuccess(bool success, DownloadListError error, string? message) =>
        (value, this.error, errorMessage) = (success, error, message);
}
