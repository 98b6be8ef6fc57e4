using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>
    /// The town grows fonder of the player. Each level that fills brings its presents by letter; those that the game shows at
    /// once are told. When the last one is full, there is nothing more to wish for, and photos come from wishes alone. So it
    /// fills only when every story is told.
    /// </summary>
    private List<PBItemReward> AddHearts(int count)
    {
        var shown = new List<PBItemReward>();
        if (Account.Contents.UserMissionCleared) return shown;
        Home.Heart += count;
        while (Level(Home.HeartLevel) is { } level && Home.Heart >= level.heart_count)
        {
            var isLast = Level(Home.HeartLevel + 1) is null;
            if (isLast && HasUntoldStory)
            {
                Home.Heart = level.heart_count - 1;
                break;
            }
            if (Home.HeartLevel > Account.PaidHeartLevel)
            {
                Send(PBLetterType.MissionReward, level.reward_id!, level.reward_count);
                Send(PBLetterType.HeartLevelup, level.level_up_reward_id!, level.level_up_reward_count);
                if (!isLast) shown.Add(new PBItemReward { ItemId = level.level_up_reward_id, Count = level.level_up_reward_count });
            }
            if (isLast)
            {
                (Home.Heart, Account.Contents.UserMissionCleared) = (level.heart_count, true);
                break;
            }
            Home.Heart -= level.heart_count;
            Home.HeartLevel++;
        }
        return shown;
    }

    /// <summary>There are new photos, or the last heart was full before all were found. Its letters came then.</summary>
    private void WishAgain()
    {
        if (!Account.Contents.UserMissionCleared || Level(Home.HeartLevel) is not { } level || !HasUntoldStory) return;
        (Account.Contents.UserMissionCleared, Account.PaidHeartLevel) = (false, Home.HeartLevel);
        Home.Heart = level.heart_count - 1;
    }

    /// <summary>Nothing but stories brings the last heart any nearer.</summary>
    private bool WaitsForStories =>
        Level(Home.HeartLevel + 1) is null && Home.Heart + 1 == Level(Home.HeartLevel)?.heart_count && HasUntoldStory;

    /// <summary>One whose time has not come counts, too.</summary>
    private bool HasUntoldStory =>
        Wishes.Stories([.. Missions.Where(mission => mission.MissionType == PBMissionType.StoryRemain)], int.MaxValue).Any();

    private MissionLevelToken? Level(int number) => _tables.HeartLevels.FirstOrDefault(level => level.mission_level == number);
}
