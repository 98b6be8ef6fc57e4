using Zorpa;

namespace PB.Mission;

public sealed partial class PBMissionClearResponse : Message
{
    /// <summary>How the heart gauge gets from the hearts before the mission to those after it, level by level.</summary>
    /// <param name="heartCount">The hearts that fill a level.</param>
    public IEnumerable<HeartFill> Fills(int hearts, int level, Func<int, int> heartCount)
    {
        foreach (var reward in ClearReward)
        {
            yield return new(level, hearts, heartCount(level), reward);
            level++;
            hearts = 0;
        }
        yield return new(level, hearts, Heart, null);
    }
}
