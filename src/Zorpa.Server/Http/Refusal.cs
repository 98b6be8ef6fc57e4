namespace Zorpa.Backend;

/// <summary>Ends a request without any effect. The player hears of the code, the log of the reason.</summary>
internal sealed class Refusal(ErrorCode code, string reason) : Exception(reason)
{
    public ErrorCode Code => code;
}
