/*
 * Plays the wishes of Wenri from their beginning to the server's answer: a bench to sit on,
 * company to talk to, a story to remember. ComeHome puts one mission of the wanted type into the
 * game, opens the town and loads the visitors; Answer then decides what the server says about it.
 * While a mission is shown the other visitors are hidden, so AssertBusy watches Pesko, who takes
 * no part. The tests compare hearts, the mission left over and the calls sent, also for shows that
 * are refused, hidden or interrupted.
 */
using System.Numerics;
using Google.Protobuf.WellKnownTypes;
using PB.Common;
using PB.Enum;
using PB.Item;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Tests;

/// <summary>Wenri has a wish, Gavri could keep her company, Pesko strolls about, and a bench stands in the meadow.</summary>
public sealed class MissionTests : ServerTest
{
    private const string Bench = "meadow_bench";

    /// <summary>
    /// One heart more than the eight of ComeHome. It is shared by the tests, so Closing changes a
    /// copy.
    /// </summary>
    private static readonly PBMissionClearResponse Thanks = new() { Heart = 9, HeartLevel = 1 };

    private static HomeCharacter Wenri => Visitor("wenri_basic");
    private static HomeCharacter Gavri => Visitor("gavri_basic");
    private static HomeCharacter Pesko => Visitor("pesko_basic");
    private static Player Player => AppDirector.Player!;

    /// <summary>
    /// Reads the latest mission call back into its message, and throws if none was sent.
    /// </summary>
    private PBMissionClearRequest Asked => Message.Create<PBMissionClearRequest>(Backend.Calls.Last(IsOfMission).Body);

    [Fact]
    public void WhoIsCarriedToABenchSaysSoAndThanksWithHearts()
    {
        ComeHome(PBMissionType.Deco, 1);
        Answer(Thanks, closedDeco: Bench);
        var bench = HomeTownManager.GetActor<DecoActor>(Bench)!;
        // Brings the bench into view first, as Carry can only let go at a point of the screen.
        Home.Camera!.FocusToActor(bench, 0, 9);
        Host.Step(2);

        Carry(Wenri, bench.Transform.Position + Vector3.UnitY);

        AssertBusy(true);
        Assert.True(Wenri.IsActiveSpeechBalloon);
        // She is dropped one unit above the bench, yet ends up below it, so she has been moved to
        // her seat.
        Assert.True(Wenri.Transform.Position.Y < bench.Transform.Position.Y);
        Wait(4);
        Assert.Equal((7, Bench), (Asked.Seq, Asked.DecoId));
        Assert.True(bench.IsClosed);
        Wait(5);
        AssertBusy(false);
        // The wallet has taken the nine from the answer, and the wish is fulfilled.
        Assert.Equal((9, false), (Player.Wallet.Hearts, Wenri.HasMission));
    }

    [Fact]
    public void TwoTalkFaceToFaceAndHaveMetFromThenOn()
    {
        ComeHome(PBMissionType.Character, 1, "gavri");
        Answer(Thanks);
        PutBeside(Gavri, 1.2f);
        Wenri.StartCharacterMissionSpeech();

        AssertBusy(true);
        // To talk face to face, both have to stand at the same height.
        Assert.Equal(Gavri.Transform.Position.Y, Wenri.Transform.Position.Y, 0.01f);
        Wait(1);
        Assert.True(Wenri.IsActiveSpeechBalloon && !Gavri.IsActiveSpeechBalloon);
        // Cuts short the line being said, so that the turn passes to Gavri.
        CharacterInteractionFsmComponent.CharacterInteractionSkip = true;
        Wait(1);
        Assert.True(Gavri.IsActiveSpeechBalloon && !Wenri.IsActiveSpeechBalloon);
        Wait(9);

        AssertBusy(false);
        Assert.Equal("gavri_basic", Asked.CharId);
        // The meeting counts for the one who had the wish: Wenri no longer finds anybody of that
        // group to meet, while Gavri still finds Wenri.
        Assert.Empty(Home.Characters!.GetHomeCharactersFromGroupId("wenri_basic", "gavri"));
        Assert.Single(Home.Characters.GetHomeCharactersFromGroupId("gavri_basic", "wenri"));
    }

    [Fact]
    public void AFullHeartBringsItsPresentBeforeTheTownGoesOn()
    {
        ComeHome(PBMissionType.Character, 1, "gavri");
        // No hearts are given in this answer, so they read as zero: the full heart has become
        // level two and starts afresh.
        Answer(new PBMissionClearResponse { HeartLevel = 2, ClearReward = { new PBItemReward { ItemId = "ruby", Count = 3 } } });
        PutBeside(Gavri, 1.2f);
        Wenri.StartCharacterMissionSpeech();
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeHeartReward>));
        Wait(3);
        // The town is held back as long as the present is open, however long that takes.
        Assert.False(Pesko.Actived);
        UIManager.GetUI<HomeHeartReward>()!.OnClickClose();
        Wait(3);
        AssertBusy(false);
        Assert.True(Home.EnableGlobalAction);
        Assert.Equal((0, 2), (Player.Wallet.Hearts, Player.Wallet.HeartLevel));
    }

    [Fact]
    public void WhoStandsTooFarAwayIsNoCompany()
    {
        ComeHome(PBMissionType.Character, 1, "gavri");
        // Six apart is too far, where 1.2 was near enough in the tests above.
        PutBeside(Gavri, 6);
        Wenri.StartCharacterMissionSpeech();
        AssertBusy(false);
        Assert.True(Wenri.HasCharacterMission);
        // The wish is kept and the server never hears of the attempt.
        Assert.Empty(Backend.Calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AStoryRememberedWellLeavesAPhotoToBeFetched(bool isRight)
    {
        ComeHome(PBMissionType.Story, 1);
        // A wrong answer brings nothing: eight hearts are what the player has already.
        Answer(isRight ? Thanks : new PBMissionClearResponse { Heart = 8, HeartLevel = 1 });
        Wenri.StartStoryMissionSpeech();
        AssertBusy(true);
        Assert.False(Home.EnableGlobalAction);
        // Passes over the lines without an answer to choose, and takes a right or a wrong one as
        // the case asks.
        Wenri.EndStoryInteraction(MasterData.GetMissionStorySpeech(1).First(row => row.AnswerKey != "" && row.IsCheck == isRight));
        Wait(8);

        AssertBusy(false);
        Assert.True(Home.EnableGlobalAction && UIManager.IsActivated<HomeBtnStage>() && !UIManager.IsActivated<HomeStoryChoice>());
        // The right answer is reported as such and leaves the reward waiting; the wrong one leaves
        // none, and its case ends here.
        Assert.Equal((isRight, isRight), (Asked.StoryClear, Wenri.HasStoryReward));
        if (!isRight) return;

        // The photo is fetched by a second call, whose reply is just its id.
        Answer(() => new Answer(200, new PBStringResponse { Val = "photo_landing" }));
        Wenri.StartStoryRewardSpeech();
        Wait(1);
        Assert.Contains("/api/mission/remain?seq=7", Backend.Paths);
        Assert.True(Player.Inventory.HasPhoto("photo_landing") && UIManager.IsActivated<SNSLoading>());
        Assert.False(Wenri.HasMission);
    }

    [Fact]
    public void ARefusedMissionIsToldAndKeptAndTheTownGoesOn()
    {
        ComeHome(PBMissionType.Deco, 1);
        // Refuses whatever is asked, with an error code that the popup below has to turn into
        // words.
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 1808 });
        Wenri.StartDecoMissionSpeech(Bench);
        HomeTownManager.GetActor<DecoActor>(Bench)!.ShowDecoBalloon();
        Wait(2);
        AssertBusy(false);
        Assert.Empty(Host.Scenes.FindAll<HomeDecoBalloon>());
        Assert.NotNull(Read<ImagePopup>());
        Assert.True(Wenri.HasDecoMission && EventManager.ExistMissionOf(7));
        // A refusal costs nothing: the mission is there for another try and the hearts are still
        // eight.
        Assert.Equal(8, Player.Wallet.Hearts);
    }

    [Fact]
    public void AStoryWhoseScreenIsClosedByOthersIsToldAnotherTime()
    {
        ComeHome(PBMissionType.Story, 1);
        Wenri.StartStoryMissionSpeech();
        Wait(1);
        // The choice is made and the screen closed without a step in between, so the answer has to
        // be dropped before it is sent.
        UIManager.GetUI<HomeStoryChoice>()!.Object.FindAll<HomeStoryChoiceContent>()[0].OnClickChoice();
        UIManager.CloseAll();
        Wait(5);
        AssertBusy(false);
        Assert.True(Home.EnableGlobalAction && Wenri.HasStoryMission);
        Assert.Empty(Backend.Calls);
    }

    [Fact]
    public void WhoeverIsHiddenMeanwhileKeepsNobodyBusy()
    {
        ComeHome(PBMissionType.Character, 1, "gavri");
        PutBeside(Gavri, 1.2f);
        Wenri.StartCharacterMissionSpeech();
        Home.Characters!.HideAllHomeCharacters();
        Assert.All(Home.Characters.GetAllHomeCharacters(), visitor => Assert.False(visitor.Actived));
        // Checked without a step: hiding has to end the mission itself, because a hidden visitor
        // can't finish it.
        Assert.False(HomeCharacter.IsMissionBusy);
        Home.Characters.ShowAllHomeCharacters();
        Wait(1);
        AssertBusy(false);
        Assert.True(Wenri.HasCharacterMission);
    }

    [Fact]
    public void AnAnswerThatComesToAnotherTownCountsWithoutAShow()
    {
        ComeHome(PBMissionType.Deco, 1);
        var isBack = false;
        // Gives null, which is no answer yet, until isBack is set; the call stays open while the
        // town is exchanged.
        Answer(() => isBack ? new Answer(200, Closing(Thanks, Bench)) : null);
        Wenri.StartDecoMissionSpeech(Bench);
        // Replaces the town, and with it the visitors who were in the middle of the show.
        SampleTown.ComeHome(Host, 31);
        isBack = true;
        Assert.True(Wenri.HasMission);
        Home.Characters!.OnLoadHomeScene();
        Wait(2);
        // The late answer changes hearts, mission and bench, but nobody is made busy by it.
        AssertBusy(false);
        Assert.Equal((9, false, false), (Player.Wallet.Hearts, Wenri.HasMission, EventManager.ExistMissionOf(7)));
        Assert.True(Player.Inventory.GetDeco(Bench)!.Closed);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 9)]
    public void AFullHeartHasRoomAgainWhenThereAreNewWishes(bool isOver, int hearts)
    {
        ComeHome(PBMissionType.Deco, 1);
        Player.Wallet.SetHeart(10, 1);
        // While the missions are reported as cleared, the full ten stay; once they aren't, the
        // heart drops to nine and can take another.
        Backend.Answer = _ => new Answer(200, new PBUserContentResponse { UserMissionCleared = isOver });
        EventManager.UpdateUserContents();
        Wait(1);
        Assert.Equal(hearts, Player.Wallet.Hearts);
    }

    private static HomeCharacter Visitor(string id) => Home.Characters!.GetHomeCharacter(id)!;

    private static PBMissionClearResponse Closing(PBMissionClearResponse reply, string deco)
    {
        var closing = reply.Clone();
        closing.ClosedDecoId = deco;
        return closing;
    }

    private void Answer(PBMissionClearResponse reply, string closedDeco = "") =>
        Answer(() => new Answer(200, Closing(reply, closedDeco)));

    /// <summary>Of new wishes this server knows nothing.</summary>
    private void Answer(Func<Answer?> reply) => Backend.Answer = call => IsOfMission(call) ? reply() : new Answer(404);

    private static bool IsOfMission(Call call) => call.Path.StartsWith("/api/mission/", StringComparison.Ordinal);

    /// <summary>
    /// The visitors and the mission have to be known before the town opens and OnLoadHomeScene
    /// spreads them out. The check at the end stops a test whose wish never arrived.
    /// </summary>
    private void ComeHome(PBMissionType type, int number, string toGroup = "")
    {
        SampleGame.Begin();
        foreach (var id in new[] { "wenri_basic", "gavri_basic", "pesko_basic" }) CharacterManager.AddCharacter(id, 1);
        Player.Wallet.SetHeart(8, 1);
        EventManager.SetUserMissionChar([]);
        EventManager.UserEventInfo = new PBUserContentResponse
        {
            UserMission =
            {
                new PBUserMission
                {
                    // The tests look for this seq of 7 in the calls and in the EventManager.
                    MissionType = type, MissionNo = number, Seq = 7, CharId = "wenri_basic", ToCharGroupId = toGroup, OpenDate = new Timestamp(),
                },
            },
        };
        SampleTown.Open(Host, 31, Bench);
        Server.Cookie = "somebody";
        UIManager.ShowUI<HomeHeartButton>();
        Home.Characters!.OnLoadHomeScene();
        Host.Step(5);
        Assert.True(Wenri.HasMission);
    }

    /// <summary>
    /// Moves Wenri along X only, so the distance given is the whole distance between the two.
    /// </summary>
    private static void PutBeside(HomeCharacter other, float distance) =>
        Wenri.Transform.Position = other.Transform.Position + new Vector3(distance, 0, 0);

    private void Carry(HomeCharacter visitor, Vector3 goal)
    {
        var view = Host.MainCamera!;
        // Puts the visitor left of and below the middle of the view, on the screen but away from
        // the goal, and keeps its own depth.
        visitor.Transform.Position = view.Transform.Position with { Z = visitor.Transform.Position.Z } - new Vector3(3, 2, 0);
        visitor.DragToMovable();
        // Grips 0.8 above the visitor's position, so that the finger meets the body.
        var (from, to) = (view.WorldToScreen(visitor.Transform.Position + 0.8f * Vector3.UnitY), view.WorldToScreen(goal));
        Host.Touches.Press(0, from);
        // Holding still for a second is what lifts a visitor; moving at once would be another
        // gesture.
        Host.Step(Clock.StepsPerSecond);
        Host.Touches.Move(0, to);
        Host.Step(Clock.StepsPerSecond / 2);
        Host.Touches.Release(0);
        Host.Step(2);
    }

    /// <summary>Either the town belongs to whoever has a wish, or to everybody.</summary>
    private static void AssertBusy(bool isBusy)
    {
        // Pesko has no part in a mission, so whether he is seen tells whose town it is.
        Assert.Equal((isBusy, !isBusy), (HomeCharacter.IsMissionBusy, Pesko.Actived));
        Assert.True(Wenri.Actived);
        if (!isBusy) Assert.False(UIManager.IsActivated<HomeInteractionGuide>());
    }
}
