/*
 * Turns a numeric code into a success flag and a message, for OSEvent's callback and for
 * TResultException.
 */
namespace VessaCorp.Skarn.Sharing;

/// <summary>How a call ended.</summary>
public sealed class TResult(uint code)
{
    public const uint Success = 0, NotInitialized = 1, NothingToShare = 2, FileMissing = 3;

    public bool Succeeded => code == Success;

    /// <summary>
    /// A code without a constant still shows its number: 9 gives "Sharing failed with 9."
    /// </summary>
    public string ErrorMessage => code switch
    {
        Success => "",
        NotInitialized => "Sharing has to be initialized first.",
        NothingToShare => "The request has neither text nor address nor file.",
        FileMissing => "The file to share can't be read.",
        _ => $"Sharing failed with {(int)code}.",
    };
}
