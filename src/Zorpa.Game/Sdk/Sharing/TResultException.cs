/*
 * Carries a failed call's TResult as an exception and takes its ErrorMessage as the message.
 */
namespace VessaCorp.Skarn.Sharing;

public sealed class TResultException(TResult result) : Exception(result.ErrorMessage)
{
    public TResult Result => result;
}
