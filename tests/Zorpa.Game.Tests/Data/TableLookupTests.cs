/*
 * Covers MasterData lookups that calculate, filter, sort or draw at random instead of just finding
 * a key. Each test writes small tables with Load, which also initializes MasterData, and then asks
 * its questions. Some answers also depend on static state outside the tables, such as
 * AppDirector.Player, Setting.ServerCountryCode, the cleared tutorials or a BoardGame in the
 * scene, so the tests set that up before they ask.
 */
using PB.Enum;

namespace Zorpa.Tests;

/// <summary>What the tables answer when the question is more than a key.</summary>
public sealed class TableLookupTests : TableTest
{
    /// <summary>
    /// The counts in char_level are totals, not steps: level 2 needs 3 copies and level 3 needs 8.
    /// With 5 copies "small" is at level 2, has 5 - 3 = 2 towards the next and needs 8 - 3 = 5. At
    /// the highest level there is no next one, so the needed number is the total of that level
    /// itself (8, or 3 for "tiny"), while the copies go on counting: 20 - 8 = 12.
    /// </summary>
    [Theory]
    [InlineData("Small", 0, 1, 0, 3)]
    [InlineData("small", 2, 1, 2, 3)]
    [InlineData("small", 5, 2, 2, 5)]
    [InlineData("small", 8, 3, 0, 8)]
    [InlineData("small", 20, 3, 12, 8)]
    [InlineData("tiny", 8, 2, 5, 3)]
    public void Levels_follow_from_collected_copies(string id, int count, int level, int inLevel, int needed)
    {
        Load(
            ("Character/char_list", """[{ "char_id": "small", "max_level": 3 }, { "char_id": "tiny", "max_level": 2 }]"""),
            ("Character/char_level", """[{ "level": 1 }, { "level": 2, "count": 3 }, { "level": 3, "count": 8 }]"""));
        Assert.Equal(level, MasterData.GetLevelFromCount(id, count));
        Assert.Equal(inLevel, MasterData.GetCurrentCount(id, count));
        // The overload for fractions keeps the half: 5.5 copies give 2.5 within the level.
        Assert.Equal(inLevel + 0.5f, MasterData.GetCurrentCount(id, count + 0.5f));
        Assert.Equal(needed, MasterData.GetCurrentRequireCount(id, count));
    }

    [Fact]
    public void Hidden_characters_are_listed_once_somebody_has_them()
    {
        // A row without "enable" is hidden, so a_party and b_basic start out unlisted.
        Load(("Character/char_list", """
            [
              { "char_id": "a_basic", "char_group_id": "a", "enable": true },
              { "char_id": "a_party", "char_group_id": "a" },
              { "char_id": "b_basic", "char_group_id": "b" }
            ]
            """));
        AppDirector.Player = new Player();
        Assert.Equal(["a_basic"], MasterData.GetAllCharacters().Select(character => character.Id));
        // A group exists even when its one character is hidden; existing and being listed are
        // separate questions.
        Assert.True(MasterData.ExistCharacterGroup("b"));

        CharacterManager.AddCharacter("a_party", 1);
        Assert.Equal(["a_basic", "a_party"], MasterData.GetAllCharacters().Select(character => character.Id));
        // One character stands for each group, so a_party adds nothing here although the player
        // now has it, and group b stays out because b_basic is still hidden.
        Assert.Equal(["a_basic"], MasterData.GetAllCharacterGroups().Select(character => character.Id));
    }

    [Fact]
    public void Heart_levels_beyond_the_last_one_are_like_the_last_one()
    {
        Load(("Character/mission_level", """[{ "mission_level": 1, "heart_count": 10 }, { "mission_level": 2, "heart_count": 15 }]"""));
        Assert.Equal([10, 15, 15], new[] { 1, 2, 9 }.Select(level => MasterData.GetMissionLevel(level)!.HeartCount));
        // Only the upper end is held at the last row: level 9 gets the 15 hearts of level 2, but
        // level 0 gets null.
        Assert.Null(MasterData.GetMissionLevel(0));
    }

    /// <summary>
    /// The country code is matched whatever its case, and a code that is empty falls back to
    /// dollars. Thousands get a comma, so "3300" becomes "₩3,300".
    /// </summary>
    [Theory]
    [InlineData("KR", "₩3,300")]
    [InlineData("jp", "¥360")]
    [InlineData("tw", "$90")]
    [InlineData("th", "฿1,099")]
    [InlineData("us", "$2.99")]
    [InlineData("", "$2.99")]
    public void A_price_tier_speaks_the_currency_of_the_country(string country, string price)
    {
        Load(("Item/market", """[{ "tier": 3, "twd": "90", "usd": "2.99", "jpy": "360", "krw": "3300", "thb": "1099" }]"""));
        // The country is set after the tables are loaded, so the currency has to be chosen at the
        // lookup and not while loading.
        Setting.ServerCountryCode = country;
        Assert.Equal(price, MasterData.GetShopItemPriceByTier(3));
        Assert.Equal("", MasterData.GetShopItemPriceByTier(4));
    }

    [Fact]
    public void The_town_grows_with_the_stages()
    {
        Load(
            ("Home/home_town", """[{ "town_id": "hill" }, { "town_id": "isle", "stage_no_min": 10 }]"""),
            ("Home/home_spot", """[{ "spot_id": "a", "stage_no": "10,,12" }, { "spot_id": "b", "stage_type": "Cloud", "stage_no": "" }]"""));
        // The stage must be past stage_no_min: "isle" with 10 is still closed at 10 and open at
        // 11. A town without a minimum is open in both cases.
        Assert.Single(MasterData.GetTowns(10));
        Assert.Equal(2, MasterData.GetTowns(11).Count);
        // The empty part between the two commas is skipped instead of becoming 0 or an error, and
        // a missing stage_type counts as "Boss".
        Assert.Equal([10, 12], MasterData.GetSpot("a")!.OpenStageList);
        Assert.Equal("Boss", MasterData.GetSpot("a")!.StageType);
        Assert.Empty(MasterData.GetSpot("b")!.OpenStageList);
        Assert.Equal("Cloud", MasterData.GetSpot("b")!.StageType);
    }

    [Fact]
    public void Conversations_fit_both_visitors_and_take_turns()
    {
        // For mission character 5, speech 10 is barred when the "from" visitor is ozzi, 11 fits
        // everybody here, and 12 has a "tap" line but no "result" line, so it is incomplete and
        // must not be drawn.
        Load(("Character/mission_char_speech", """
            [
              { "mission_char_speech_no": 1, "mission_char_no": 1, "dialogue_type": "tap", "char_type": "from" },
              { "mission_char_speech_no": 1, "mission_char_no": 1, "dialogue_type": "result", "char_type": "to" },
              { "mission_char_speech_no": 10, "mission_char_no": 5, "dialogue_type": "tap", "char_type": "from", "char_exclude": "ozzi" },
              { "mission_char_speech_no": 10, "mission_char_no": 5, "dialogue_type": "result", "char_type": "to" },
              { "mission_char_speech_no": 11, "mission_char_no": 5, "dialogue_type": "tap", "char_type": "from" },
              { "mission_char_speech_no": 11, "mission_char_no": 5, "dialogue_type": "result", "char_type": "to" },
              { "mission_char_speech_no": 12, "mission_char_no": 5, "dialogue_type": "tap", "char_type": "from" }
            ]
            """));
        // With 10 barred and 12 incomplete, ozzi has 11 left, which may then come twice in a row.
        Assert.Equal([11, 11], Draw("ozzi", "pesko", 2));
        // Two draws must bring both numbers, so a speech does not return before the other has had
        // its turn. Which comes first is open, hence the sorting.
        Assert.Equal([10, 11], Draw("durva", "pesko", 2).Order());
        // Mission character 6 has no speeches in the table, and the answer is then 1.
        Assert.Equal(1, MasterData.GetRandomMissionCharacterSpeechNo(6, "durva", "pesko"));

        // The list is filled at once, so the draws happen exactly the given number of times. A
        // lazy sequence would draw again whenever it is walked, and each draw moves the turns on.
        static IEnumerable<int> Draw(string from, string to, int times) =>
            [.. Enumerable.Range(0, times).Select(_ => MasterData.GetRandomMissionCharacterSpeechNo(5, from, to))];
    }

    [Fact]
    public void Hints_tips_and_lines_are_drawn_from_those_that_fit()
    {
        // The loading row without limits fits all stages asked for below; the others fit from
        // their minimum to their maximum, both included, so stage 20 still gets scene 2.
        Load(
            ("Photo/photo_hint", """[{ "photo_id": "a", "motion": "1" }, { "photo_id": "b", "motion": "2" }, { "photo_id": "a", "motion": "3" }]"""),
            ("System/loading", """
                [{ "scene_no": 1 }, { "scene_no": 2, "stage_no_min": 1, "stage_no_max": 20 }, { "scene_no": 3, "stage_no_min": 21, "stage_no_max": 40 }]
                """));
        Assert.Equal(["1", "3"], Many(() => MasterData.GetPhotoHint("a")!.MotionName));
        Assert.Equal([1], Many(() => MasterData.GetLoadingData(0)!.No));
        Assert.Equal([1, 2], Many(() => MasterData.GetLoadingData(20)!.No));
        Assert.Equal([1, 3], Many(() => MasterData.GetLoadingData(25)!.No));
        // Without a fitting row the draw gives -1, and the lookup turns -1 into null, so the two
        // can be chained.
        Assert.Equal(-1, MasterData.GetRandomMissionDecoTouch(99));
        Assert.Null(MasterData.GetMissionDecoTouch(-1));

        // Fifty draws reduced to the distinct results show the whole set that can come up. If two
        // results are equally likely, the chance of missing one is 2 to the power of -49, so the
        // test is steady in practice.
        static IEnumerable<T> Many<T>(Func<T> draw) => Enumerable.Range(0, 50).Select(_ => draw()).Distinct().Order();
    }

    [Fact]
    public void Slots_of_a_stage_come_in_their_order()
    {
        // Types are matched whatever their case. An unknown stage_type is listed with Main, which
        // brings in "b", and an unknown slot_type counts as OUT, as "d" shows.
        Load(("Stage/stage_slot", """
            [
              { "stage_type": "main", "slot_type": "in", "item_id": "c", "order": 3 },
              { "stage_type": "MAIN", "slot_type": "IN", "item_id": "a", "order": 1 },
              { "stage_type": "nothing", "slot_type": "In", "item_id": "b", "order": 1 },
              { "stage_type": "extra", "slot_type": "nothing", "item_id": "d", "order": 2 }
            ]
            """));
        // "a" and "b" share order 1 and stay as they stand in the table; "c" comes last although
        // its row is first.
        Assert.Equal(["a", "b", "c"], MasterData.GetStageSlotDataList(PBStageType.Main, StageSlotType.IN).Select(slot => slot.ItemId));
        Assert.Equal(StageSlotType.OUT, MasterData.GetStageSlotType("d"));
        // NONE is the answer for an item without any slot row, unlike OUT for a row whose slot
        // type is not known.
        Assert.Equal(StageSlotType.NONE, MasterData.GetStageSlotType("e"));
    }

    [Fact]
    public void Clearing_a_stage_pays_by_the_names_of_what_is_left()
    {
        Load(
            ("Stage/clear_bonus_bubble", """[{ "bubble_type": "normal", "coin": 2 }, { "bubble_type": "minibomb", "coin": 9 }]"""),
            ("Stage/clear_bonus_stage", """
                [{ "stage_type": "main", "difficulty": 1, "coin": 50 }, { "stage_type": "extra", "difficulty": 1, "coin": 70 }]
                """),
            ("Stage/extra_stage_reward", """[{ "no": 1, "gauge": 10, "enable": 1 }, { "no": 2, "gauge": 20, "enable": 2 }]"""));
        // The enum value is matched to the row by name, so MiniBomb finds "minibomb". A bubble
        // type or difficulty without a row pays 0.
        Assert.Equal(2, MasterData.GetClearBonusCoinOfBubbleType(BubbleType.Normal));
        Assert.Equal(9, MasterData.GetClearBonusCoinOfBubbleType(BubbleType.MiniBomb));
        Assert.Equal(0, MasterData.GetClearBonusCoinOfBubbleType(BubbleType.Box));
        Assert.Equal(70, MasterData.GetClearBonusCoinOfDifficulty("extra", 1));
        Assert.Equal(0, MasterData.GetClearBonusCoinOfDifficulty("extra", 2));
        // An "enable" of 2 counts as off: the total is 10 and not 30, and reward 2 cannot be found
        // either.
        Assert.Equal(10, MasterData.GetTotalExtraStageRewardGauge());
        Assert.Null(MasterData.GetExtraStageReward(2));
    }

    [Fact]
    public void The_first_continue_of_a_main_stage_has_its_own_offer()
    {
        // GetContinueItem takes no arguments, so the stage type, mode and number of failures have
        // to come from a running game; a fresh board stands for the first failure in a main stage.
        _ = new SceneObject("Game").Add<BoardGame>();
        // The first row fits except for its mode and the second except for its fail_count, so
        // taking the first main row would give the wrong offer.
        Load(("Stage/continue_item", """
            [
              { "stage_type": "main", "game_mode": "Boss", "item_id": "cells", "fail_count": 1 },
              { "stage_type": "main", "game_mode": "Main", "item_id": "later", "fail_count": 2 },
              { "stage_type": "main", "game_mode": "Main", "item_id": "now", "fail_count": 1 }
            ]
            """));
        Assert.Equal("now", MasterData.GetContinueItem()!.ItemId);
    }

    [Fact]
    public void Tutorials_go_on_where_the_player_stopped()
    {
        // The rows are out of order on purpose, and the start_stage "soon" is no number; tutorial
        // 200 is then found at stage 0.
        Load(("Tutorial/tutorial", """
            [
              { "tutorial_no": 300, "tutorial_type": "Sequence", "location": "ingame_clear", "start_stage": "6" },
              { "tutorial_no": 200, "tutorial_type": "sequence", "location": "OUTGAME", "start_stage": "soon" },
              { "tutorial_no": 10000, "tutorial_type": "suddenly", "location": "outgame", "start_condition": "open_spot" }
            ]
            """));
        AppDirector.Player = new Player();
        TutorialData.SetClearTutorial(100);
        // After 100 the next in the sequence is 200, the lowest number still to do, although 300
        // stands first in the table.
        Assert.Equal(200, MasterData.GetRecentlyTodoTutorial()!.Id);
        Assert.Equal(TutorialInvokeType.InGame, MasterData.GetTutorial(200)!.InvokeType);
        Assert.Equal(200, MasterData.GetInGameStartTutorial(0)!.Id);
        Assert.Equal(300, MasterData.GetInGameClearTutorial(6)!.Id);

        TutorialData.SetClearTutorial(9999);
        // Tutorial 10000 is still open and has a higher number, but a "suddenly" tutorial is not
        // part of the sequence.
        Assert.Null(MasterData.GetRecentlyTodoTutorial());
        Assert.NotNull(MasterData.GetSuddenlyTutorialData("open_spot"));
        TutorialData.SetClearTutorial(10000);
        Assert.Null(MasterData.GetSuddenlyTutorialData("open_spot"));
        // Clearing 10000 leaves the progress of the sequence at 9999, so the two kinds do not
        // disturb each other.
        Assert.Equal(9999, TutorialData.GetLastCompleteSequenceTutorialId());
    }
}
