/*
 * Pairs a success flag with a message; without arguments it means success.
 */
namespace VessaCorp.Skarn.Promotion;

public sealed class Result(bool success = true, string message = "")
{
    public bool success { get; } = success;
    public string message { get; } = message;
}
