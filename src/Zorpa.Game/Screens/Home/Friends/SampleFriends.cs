/*
 * Builds a made-up friend ranking and feeds it to a friend screen as if the server had answered.
 * Show starts the sample game, puts in the daily limits and the invite switch, then hands the
 * screen a Page, whose rows come from Place, one for each rank from 1 to count.
 */
using PB.Content;
using PB.Friend;

namespace Zorpa;

/// <summary>A ranking as the server sends it, with the player somewhere in it.</summary>
internal static class SampleFriends
{
    private static readonly (string Name, string Picture, string ChId)[] Faces =
    [
        ("Mina", "friends/player_cat", "gavri_basic"),
        ("Theo", "friends/player_hill", "durva_basic"),
        ("Juno", "friends/player_cup", "pesko_basic"),
        ("Captain Kiki", "friends/player_boat", "istel_basic"),
        ("Prickles", "friends/player_cactus", "ozzi_basic"),
        ("Ben", "", "brumi_basic"),
        ("Rosalind of the Seventeen Umbrellas", "friends/player_dog", ""),
    ];

    /// <summary>Opens a list of friends with everybody in it.</summary>
    public static T Show<T>(int count, int ownRank, int used = 3) where T : FriendListScreen
    {
        SampleGame.Begin();
        EventManager.EventInfo = new PBContentResponse
        {
            GameConfig = new PBGameConfig
            {
                Entry =
                {
                    new PBGameConfigEntry { Key = nameof(Config.CHURROS_SEND_DAILY_LIMIT), Value = "20" },
                    new PBGameConfigEntry { Key = nameof(Config.CHURROS_ASK_DAILY_LIMIT), Value = "20" },
                    new PBGameConfigEntry { Key = nameof(Config.INVITE_ON_OFF), Value = "1" },
                },
            },
        };
        return SampleGame.Show<T>(screen => screen.OnSuccessGetFriendsFromServer(Page(count, ownRank, used)));
    }

    /// <summary>
    /// An ownRank outside 1 to count leaves the player out of the list, and a count of 0 gives an
    /// empty one.
    /// </summary>
    private static PBGetUsersRankListResponse Page(int count, int ownRank, int used) => new()
    {
        Count = count,
        Total = count,
        ChurrosUsed = used,
        List = { Enumerable.Range(1, count).Select(rank => Place(rank, count, rank == ownRank)) },
    };

    private static PBGetUserRankInfoResponse Place(int rank, int count, bool isMe)
    {
        // Faces repeat after seven ranks: rank 8 gives (8 - 1) % 7 = 0, Mina again. The player's
        // own row takes no face from there, but its rank still uses up a turn.
        var (name, picture, chId) = isMe ? ("Sora", "friends/player_dog", "") : Faces[(rank - 1) % Faces.Length];
        return new()
        {
            Rank = rank,
            Score = 12 + (count - rank) * 7,
            IsReceived = rank % 5 == 2,
            Profile = new PBSkarnProfile { Uid = isMe ? User.UID : $"friend{rank}", DisplayName = name, PictureUrl = picture, ChId = chId },
        };
    }
}
