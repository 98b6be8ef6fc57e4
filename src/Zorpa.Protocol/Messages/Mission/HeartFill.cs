using PB.Item;

namespace PB.Mission;

/// <summary>One run of the heart gauge; a run that fills its level ends with a reward.</summary>
public readonly record struct HeartFill(int Level, int From, int To, PBItemReward? Reward)
{
    /// <summary>How the gauge gets from the hearts before a mission to those after it, level by level.</summary>
    /// <param name="rewards">One for each level gained.</param>
    /// <param name="heartCount">The hearts that fill a level.</param>
    public static IEnumerable<HeartFill> Between(
        int hearts, int level, int heartsAfter, IEnumerable<PBItemReward> rewards, Func<int, int> heartCount)
    {
        foreach (var reward in rewards)
        {
            yield return new(level, hearts, heartCount(level), reward);
            level++;
            hearts = 0;
        }
        yield return new(level, hearts, heartsAfter, null);
    }
}
