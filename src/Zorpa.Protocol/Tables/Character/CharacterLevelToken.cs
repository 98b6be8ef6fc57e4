/*
 * Pairs a level with a count; missing columns leave 0.
 */
namespace Zorpa;

public sealed class CharacterLevelToken : BaseToken
{
    public int level;
    public int count;
}
