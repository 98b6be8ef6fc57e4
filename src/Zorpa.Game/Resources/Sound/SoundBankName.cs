/*
 * Keeps a sound bank's name as a compile-time constant.
 */
namespace Zorpa;

public static class SoundBankName
{
    public const string INT_BANK = "INT";
}
