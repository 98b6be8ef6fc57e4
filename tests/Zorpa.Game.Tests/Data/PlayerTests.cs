/*
 * Covers what a player owns: money, items, characters, decorations and friends, and how each
 * changes when something is added, bought or renewed by the server. AddItems is the usual way in
 * and decides by the item's type where the amount goes, so several tests first load small tables
 * with Load and Items. A third argument to AddItems marks a purchase. Time passes through Sleep,
 * which also lets the timers run.
 */
using PB.Friend;
using PB.Item;

namespace Zorpa.Tests;

public sealed class PlayerTests : PlayerTest
{
    [Fact]
    public void Each_thing_goes_where_it_is_kept()
    {
        // Each type gets one item named after it in lower case, so a new ItemType is tried here
        // without further work.
        Load(Items([.. Enum.GetValues<ItemType>().Select(type => (type.ToString().ToLowerInvariant(), type))]));
        foreach (var type in Enum.GetValues<ItemType>()) Player.AddItems(type.ToString().ToLowerInvariant(), 3);

        Assert.Equal((3, 3, 3, 3), (Wallet.Coins, Wallet.FreeRubies, Wallet.Churros, Wallet.Stars));
        Assert.Equal([("character", 3, true)], Player.CharactersInInventory.Select(c => (c.Id, c.Amount, c.IsNew)));
        // For a time item the amount is in minutes and the count is the moment it expires: 3
        // becomes now plus 180,000 milliseconds.
        Assert.Equal([("item", 3), ("timeitem", Now + 3 * 60_000), ("gachaticket", 3)],
            Player.Inventory.Items.Select(item => (item.ItemId, item.Count)));
        Assert.True(Player.Inventory.HasPhoto("photo"));
        Assert.Equal((false, false), (Player.Inventory.GetDeco("deco")!.Status, Player.Inventory.GetDeco("deco")!.Closed));
        // Nobody keeps these three, which must not keep anybody from playing.
        Assert.Equal(["costume", "heart", "stamp"], Logged.Select(line => line.Split(", ")[1].Split(' ')[0]));
    }

    [Fact]
    public void Coins_need_no_row_unless_they_were_bought()
    {
        Load(Items());
        Player.AddItems("coin", 50);
        // The table is empty, so this purchase adds nothing and the 50 coins from before remain.
        Player.AddItems("coin", 20, 20);
        Assert.Equal(50, Wallet.Coins);
    }

    [Theory]
    [InlineData(10, 40)]
    [InlineData(-10, 30)]
    public void A_time_item_is_prolonged_while_it_works_and_else_begins_anew(int minutesLeft, int minutesThen)
    {
        // SetItems takes the moment of expiry in milliseconds, while AddItems takes minutes. With
        // 10 minutes left, 30 more make 40; an item that expired 10 minutes ago gets 30 from now,
        // not 20.
        Player.SetItems("churros_time", Now + minutesLeft * 60_000);
        Player.AddItems("churros_time", 30);
        Assert.Equal(Now + minutesThen * 60_000, TimeManager.GetTimeItemExpiredTime("churros_time"));
    }

    [Fact]
    public void A_package_gives_all_it_holds_and_a_bought_one_only_money()
    {
        Load(
            Items(("coin", ItemType.COIN), ("ruby", ItemType.RUBY), ("bomb", ItemType.ITEM), ("box", ItemType.PACKAGE), ("big_box", ItemType.PACKAGE)),
            ("Item/package_item", """
                [
                  { "package_Id": "box", "item_id": "ruby", "count": 5 }, { "package_Id": "box", "item_id": "bomb", "count": 2 },
                  { "package_Id": "big_box", "item_id": "coin", "count": 100 }, { "package_Id": "big_box", "item_id": "box", "count": 1 },
                  { "package_Id": "big_box", "item_id": "big_box", "count": 1 }, { "package_Id": "big_box", "item_id": "bomb", "count": 1 }
                ]
                """));
        Player.AddItems("big_box", 1);
        // The box inside is opened as well: 100 coins, 5 rubies, and 2 + 1 bombs. The row in which
        // big_box holds itself is logged and skipped, as it would otherwise never end.
        Assert.Equal((100, 5, 3), (Wallet.Coins, Wallet.Rubies, Player.Inventory.GetItem("bomb")));
        Assert.Contains("big_box contains itself", Assert.Single(Logged));

        // The third argument makes these purchases. Together they add 100 coins and 5 rubies but
        // no bombs, and none of the rubies count as paid.
        Player.AddItems("big_box", 1, 0);
        Player.AddItems("box", 1, 0);
        Assert.Equal((200, 10, 0, 3), (Wallet.Coins, Wallet.Rubies, Wallet.PaidRubies, Player.Inventory.GetItem("bomb")));
    }

    [Fact]
    public void Only_rubies_remember_what_was_paid_for()
    {
        // Ten are paid for and two come on top, which makes 12 rubies with 10 of them paid. The
        // same numbers give 12 coins, but their paid part stays 0.
        Player.AddItems("ruby", 10, 2);
        Player.AddItems("coin", 10, 2);
        Assert.Equal((12, 10, 12, 0), (Wallet.Rubies, Wallet.PaidRubies, Wallet.Coins, Wallet.PaidCoins));
    }

    [Fact]
    public void A_purchase_takes_over_the_servers_balance_and_churros_grow_from_there()
    {
        Player.RenewGoods(Balances.Of(new PBPurchaseResponse
        {
            FreeCoin = 1,
            PaidCoin = 2,
            FreeRuby = 3,
            PaidRuby = 4,
            Star = 5,
            Churros = 3,
            ChurrosRegenStart = Now,
        }));
        // Free and paid parts are summed: 1 + 2 = 3 coins and 3 + 4 = 7 rubies.
        Assert.Equal((3, 2, 7, 4, 5, 3), (Wallet.Coins, Wallet.PaidCoins, Wallet.Rubies, Wallet.PaidRubies, Wallet.Stars, Wallet.Churros));
        Assert.Equal(1, Player.GetPurchaseSequence());

        Sleep(TimeSpan.FromMinutes(30));
        Assert.Equal(4, Wallet.Churros);
        // This answer replaces the rubies, but its 1 churros must not undo the one that grew in
        // the meantime.
        Player.RenewGoods(Balances.Of(new PBBuyDecoResponse { FreeRuby = 1, Churros = 1 }));
        Assert.Equal((1, 4), (Wallet.Rubies, Wallet.Churros));
    }

    [Fact]
    public void A_character_grows_with_its_copies_and_remembers_where_its_gauge_stood()
    {
        Load(
            ("Character/char_list", """[{ "char_id": "wenri_basic", "char_group_id": "wenri", "max_level": 3 }]"""),
            ("Character/char_level", """[{ "level": 1, "count": 0 }, { "level": 2, "count": 4 }, { "level": 3, "count": 12 }]"""));
        CharacterManager.AddCharacter("wenri_basic", 1);
        var wenri = CharacterManager.GetCharacter("wenri_basic")!;
        // One copy of the four needed for level 2 fills a quarter of the gauge. A new character
        // has no earlier amount, which is -1.
        Assert.Equal((1, 0.25f, false, -1), (wenri.Level, wenri.ExpRatio, wenri.IsLevelUp, wenri.GetBeforeAmount()));

        CharacterManager.AddCharacter("wenri_basic", 2);
        CharacterManager.AddCharacter("wenri_basic", 1);
        // The counts in the level table are totals: 1 + 2 + 1 = 4 copies reach level 2, and the
        // gauge starts again at 0.
        Assert.Equal((2, 0, true), (wenri.Level, wenri.ExpRatio, wenri.IsLevelUp));
        // The amount before the first unseen addition is kept, so it is 1 and not 3. Reading it
        // also clears it, hence -1 the second time.
        Assert.Equal((1, -1), (wenri.GetBeforeAmount(), wenri.GetBeforeAmount()));

        // 24 copies are more than the 12 of the highest level, so level and gauge stop at 3 and
        // full.
        wenri.AddAmount(20);
        Assert.Equal((3, 1), (wenri.Level, wenri.ExpRatio));
    }

    [Fact]
    public void One_friend_is_both_in_the_ranking_and_among_those_who_ask()
    {
        var info = new PBGetUserRankInfoResponse { Rank = 2, Score = 41.9, IsReceived = true, Profile = new PBSkarnProfile { Uid = "u" } };
        Player.Social.AddOrUpdateRequestFriend(info);
        Player.Social.AddOrUpdateFriend(info);
        // Both calls carry the same Uid and have to meet in one entry, where the second keeps the
        // flag set by the first. The score loses its fraction, 41.9 to 41.
        var friend = Assert.Single(Player.Social.FriendList).Value;
        Assert.Equal((2, 41, true, true), (friend.Rank, friend.Score, friend.IsChurrosRequestReceived, friend.IsChurrosReceived));
    }

    [Fact]
    public void One_decoration_takes_the_place_of_another()
    {
        Player.Inventory.AddDeco("bench", status: true, closed: false);
        Player.Inventory.AddDeco("swing", status: false, closed: false);
        Player.Inventory.SwitchDeco("bench", "swing");
        Assert.Equal([false, true], Player.Inventory.Decos.Select(deco => deco.Status));
        // The first decoration is put away even if the second is not owned.
        Player.Inventory.SwitchDeco("swing", "nobody_has_this");
        Assert.Equal([false, false], Player.Inventory.Decos.Select(deco => deco.Status));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(15, 1)]
    [InlineData(16, 2)]
    public void Fifteen_stages_are_an_episode(int next, int episode)
    {
        Player.NextMainStageNo = next;
        Assert.Equal(episode, Player.CurrentEpisodeNo);
    }
}
