/*
 * Claims the photo set first, so that the balances in the reply already include its reward.
 */
using PB.Photo;

namespace Zorpa.Backend;

/// <summary>What the album gives.</summary>
internal static class Photos
{
    public static PBPhotoSetReward Reward(Player player, Ask ask)
    {
        var set = ask.Number("setNo");
        player.ClaimPhotoSet(set);
        return player.WithBalances(new PBPhotoSetReward { SetNo = set });
    }
}
