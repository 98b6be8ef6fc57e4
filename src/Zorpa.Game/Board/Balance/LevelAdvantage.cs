/*
 * Carries one authored level limit and no behaviour of its own.
 */
namespace Zorpa;

public class LevelAdvantage : Component
{
    [Authored] public int MaxLevel;
}
