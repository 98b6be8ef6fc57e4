using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>
    /// The town grows fonder of the player. Each level that fills brings its presents by letter; those that the game shows at
    /// once are told. When the last one is full, there is nothing more to wish for.
    /// </summary>
    private List<PBItemReward> AddHearts(int count)
    {
        var shown = new List<PBItemReward>();
        if (Account.Contents.UserMissionCleared) return shown;
        Home.Heart += count;
        while (Level(Home.HeartLevel) is { } level && Home.Heart >= level.heart_count)
        {
            Send(PBLetterType.MissionReward, level.reward_id!, level.reward_count);
            Send(PBLetterType.HeartLevelup, level.level_up_reward_id!, level.level_up_reward_count);
            if (Level(Home.HeartLevel + 1) is null)
            {
                (Home.Heart, Account.Contents.UserMissionCleared) = (level.heart_count, true);
                break;
            }
            shown.Add(new PBItemReward { ItemId = level.level_up_reward_id, Count = level.level_up_reward_count });
            Home.Heart -= level.heart_count;
            Home.HeartLevel++;
        }
        return shown;
    }

    private MissionLevelToken? Level(int number) => _tables.HeartLevels.FirstOrDefault(level => level.mission_level == number);
}
