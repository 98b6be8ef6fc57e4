/*
 * Plays against a test server through its web interface, from the first login to stages, rewards,
 * content and maps. Each test starts its own server, logs in and mostly pairs Start with End, then
 * reads api/home/info to see what was really kept. A start takes one of the churros and a win
 * gives it back. Repeated requests, repeated wins and stages out of order get special care, since
 * they must not pay out twice or move the player wrongly.
 */
using System.Net;
using PB.Auth;
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Home;
using PB.Stage;
using PB.UserContent;

namespace Zorpa.Backend.Tests;

public sealed class PlayingTests
{
    [Fact]
    public async Task A_player_comes_in_wins_a_stage_and_goes_on()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.Equal(PBBanType.Free, (await game.Ask<PBUserBanResponse>("api/ban")).BanType);
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((3, 2, 400, 5), (home.NextStageNo, home.MaxStageNo, home.UserTutorial, home.Churros));
        Assert.Equal(server.Time.GetUtcNow(), home.TimeStamp.ToDateTimeOffset());
        // Whoever has just arrived is left alone for some minutes.
        var contents = await game.Ask<PBUserContentResponse>("api/userContent/check");
        Assert.DoesNotContain(contents.UserMission, mission => contents.Offers(mission, home.TimeStamp.ToDateTime()));

        var start = await game.Start(3);
        // Starting takes one of the 5 churros. The win below returns it, so the count is 5 again.
        Assert.Equal((4, home.FreeCoin, home.FreeRuby), (start.UserChurros.Churros, start.FreeCoin, start.FreeRuby));
        var end = await game.End(3, PBGameEndRequest.Won);

        Assert.Equal((4, 5), (end.NextStageNo, end.UserChurros.Churros));
        Assert.Equal([("coin", 90), ("star", 1)], end.RewardList.Select(reward => (reward.ItemId, reward.Count)));
        home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((3, 4, start.FreeCoin + 90, 1), (home.MaxStageNo, home.NextStageNo, home.FreeCoin, home.Star));
    }

    /// <summary>The game explains it at the result, and tells then.</summary>
    [Fact]
    public async Task A_new_item_comes_with_its_win_and_no_second_one_with_its_lesson()
    {
        const int Stage = 6, Lesson = 20206;
        await using var server = new TestServer();
        var game = await server.LogIn();
        for (var stage = 3; stage <= Stage; stage++) await Win(stage);
        Assert.Equal((1, false), await Look());
        // Winning the stage again must not bring a second hammer, and neither must completing the
        // lesson, even twice.
        await Win(Stage);
        Assert.Equal((1, false), await Look());
        for (var times = 0; times < 2; times++)
        {
            await game.Ask<PBSuccessResponse>($"api/tutorial/complete?tutorialNo={Lesson}");
            Assert.Equal((1, true), await Look());
        }

        async Task Win(int stage)
        {
            await game.Start(stage);
            await game.End(stage, PBGameEndRequest.Won);
        }

        async Task<(long Count, bool IsExplained)> Look()
        {
            var home = await game.Ask<PBHomeResponse>("api/home/info");
            // Single throws if the item is missing or listed twice, so the amount is known to
            // stand in one entry.
            return (home.UserItems.Single(item => item.ItemId == "item_in_hammer").Amount, home.UserSuddenlyTutorialList.Contains(Lesson));
        }
    }

    [Fact]
    public async Task A_stage_that_was_only_tried_leaves_the_next_one_alone()
    {
        await using var server = new TestServer(isForDevelopers: true);
        var game = await server.LogIn();
        // Here the server lets stage 12 start early, but winning it leaves 3 as the next stage.
        // Stage 3 then moves it to 4, and winning 3 again changes nothing.
        foreach (var (stage, next) in new[] { (12, 3), (3, 4), (3, 4) })
        {
            await game.Start(stage);
            Assert.Equal(next, (await game.End(stage, PBGameEndRequest.Won)).NextStageNo);
        }
        Assert.Equal(3, (await game.Ask<PBHomeResponse>("api/home/info")).MaxStageNo);
    }

    [Fact]
    public async Task An_end_counts_once_for_each_start()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await game.Start(3);

        var end = await game.End(3, PBGameEndRequest.Won, trid: "same");

        // The answer was lost, and the game asks again.
        Assert.Equal(end, await game.End(3, PBGameEndRequest.Won, trid: "same"));
        Assert.Empty((await game.End(3, PBGameEndRequest.Won)).RewardList);
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((4, 1, 5), (home.NextStageNo, home.Star, home.Churros));
    }

    [Fact]
    public async Task A_new_login_begins_anew_even_when_the_clock_gives_out_the_same_trids()
    {
        await using var server = new TestServer();
        // The clock stands still, so both logins send the same trids. If the second start were
        // answered from memory, it would show 4 churros again instead of 3.
        for (var churros = 4; churros > 2; churros--)
        {
            var game = await server.LogIn();
            Assert.Equal(churros, (await game.Start(3)).UserChurros.Churros);
        }
    }

    [Fact]
    public async Task Stages_open_one_after_the_other_and_an_old_one_sets_nobody_back()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        var refusal = await game.Try("api/game/gamestart/", new PBGameStartRequest { StageNo = 4 });
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.OutOfDate), refusal);

        // Winning 3 after 4 still pays its two rewards but keeps 5 as the next stage.
        foreach (var (stage, next) in new[] { (3, 4), (4, 5), (3, 5) })
        {
            await game.Start(stage);
            var end = await game.End(stage, PBGameEndRequest.Won);
            Assert.Equal((next, 2), (end.NextStageNo, end.RewardList.Count));
        }
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((4, 5, 5), (home.MaxStageNo, home.NextStageNo, home.Churros));
    }

    [Theory]
    [InlineData(15, "ruby", 2, 0)]
    [InlineData(TestServer.SmallStage, "photo_1", 1, 1)]
    public async Task The_last_stage_of_an_episode_brings_its_present_once(int stage, string present, int letters, int photos)
    {
        var folder = Directory.CreateTempSubdirectory("zorpa-server").FullName;
        var file = Path.Combine(folder, "progress.db");
        // Puts player "1" right before the stage. The file is closed again before the server opens
        // it.
        using (var progress = new ProgressFile(file, _ => { }))
            new Accounts(progress, NewAccount.CreateInTown).Change("1", account => account.Home.NextStageNo = stage);
        await using (var server = new TestServer(file))
        {
            var game = await server.LogIn();
            var before = await game.Ask<PBHomeResponse>("api/home/info");
            // The first win brings the present, the second none. Letters above 1 mean that one was
            // added to the letter a new account has.
            foreach (var expected in new[] { (present, letters > 1), (null, false) })
            {
                await game.Start(stage);
                var end = await game.End(stage, PBGameEndRequest.Won);
                Assert.Equal(expected, (end.StageGroupRewardList.SingleOrDefault()?.ItemId, end.IsReceivedLetter));
            }
            var home = await game.Ask<PBHomeResponse>("api/home/info");
            // Rubies are unchanged although the present is a ruby, because it waits in a letter. A
            // photo goes straight into the album instead.
            Assert.Equal((letters, photos, before.FreeRuby), (home.UserLetterBoxCount, home.UserPhotos.Count, home.FreeRuby));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("shooting_bubble", int.MaxValue, 99 * 10 + 3 * 3)]
    [InlineData("megabomb", 2, 2 * 12 + 3)]
    [InlineData("megabomb", int.MinValue, 3 * 3)]
    public async Task No_more_coins_come_than_a_stage_can_hold(string kind, int count, int coins)
    {
        await using var server = new TestServer(isForDevelopers: true);
        var game = await server.LogIn();
        await game.Start(TestServer.SmallStage);

        // Minibombs are listed twice with 9 each, so a limit applied to each entry instead of the
        // sum would pay too much.
        PBBubbleBonus[] left = [Left(kind, count), Left("minibomb", 9), Left("minibomb", 9)];
        var end = await game.End(TestServer.SmallStage, PBGameEndRequest.Won, left: left);

        Assert.Equal(50 + coins, end.RewardList.Single(reward => reward.ItemId == "coin").Count);
    }

    [Fact]
    public async Task Content_is_sent_section_by_section_as_it_changes()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        Task<PBContentResponse> Check(PBContentResponse? held) =>
            game.Ask<PBContentResponse>("api/content/check", PBContentRequest.For(held));

        var held = await Check(null);
        Assert.All(Enum.GetValues<PBContentType>(), type => Assert.NotEqual("", held.Section(type)!.Hash));
        Assert.Equal("30", held.Config("CHURROS_REGEN_MINUTE"));
        Assert.Equal($"{held.StageContent.StageMaster[^1].StageNo}", held.Config("MAX_STAGE_NO"));

        // Asking with current hashes brings no section. The clone keeps held as it was for the
        // next step.
        Assert.Empty(held.Clone().Take(await Check(held)));
        (held.TotalHash, held.StageContent.Hash) = ("old", "old");
        // With the total and one section marked as old, that section alone is sent again.
        Assert.Equal([PBContentType.StageMasterContent], held.Take(await Check(held)));
    }

    [Fact]
    public async Task A_map_is_sent_until_the_game_has_it()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();

        var copy = await game.Ask<PBGetStageResponse>("api/stage/MAIN/3", PBGetStageRequest.For(null));
        Assert.Contains("Templates", copy.MapRawData, StringComparison.Ordinal);
        // The request now describes the copy the game holds, so the map comes back empty instead
        // of being sent again.
        Assert.Equal("", (await game.Ask<PBGetStageResponse>("api/stage/MAIN/3", PBGetStageRequest.For(copy))).MapRawData);

        var balance = await game.Ask<PBGetStageBalanceResponse>("api/stage/balance/MAIN/3");
        Assert.True(balance.StageBalance is { StageNo: 3, BallCount: > 0 });
        Assert.NotEmpty(balance.StageGoalList);
    }

    private static PBBubbleBonus Left(string kind, int count) => new() { BubbleType = kind, Count = count };
}
