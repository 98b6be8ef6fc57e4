/*
 * Plays the lessons of the town from start to end against the real server, with a few answers
 * replaced by fixed ones. A test prepares progress with ComeHome or ComeHomeToWish, then lets the
 * Learner act: Reach stops at a chosen step and Learn goes on until no explanation is left.
 * TutorialData tells whether a lesson counts as completed, IsFree whether the town was given back,
 * and Logged whether something failed on the way. All waiting is done by stepping the Host.
 */
using System.Numerics;
using Google.Protobuf.WellKnownTypes;
using PB.Common;
using PB.Enum;
using PB.Item;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Tests;

/// <summary>The lessons of the town, taken as a player takes them.</summary>
public sealed class TownLessonTests : RealServerTest
{
    private const string Bench = "meadow_bench", Arch = "meadow_arch", Garden = "meadow_garden";

    private readonly Learner _learner;

    /// <summary>What the server says to a player who has come as far as these; about all else the real one is asked.</summary>
    private readonly Dictionary<string, Message> _answers = new()
    {
        ["/api/deco/buy"] = new PBBuyDecoResponse { UserDeco = new PBUserDeco { DecoId = Bench }, Star = 8 },
        ["/api/deco/setting"] = new PBUserDeco(),
        ["/api/mission/clear"] = new PBMissionClearResponse { Heart = 3, HeartLevel = 1 },
    };

    public TownLessonTests()
    {
        _learner = new Learner(Host);
        // Without a matching key the pair is a default one with a null Value, and the call is
        // forwarded. A PBFailResponse goes out with status 400, so putting one into _answers is
        // enough to play a refusal.
        Backend.Answer = call => _answers.FirstOrDefault(answer => call.Path.StartsWith(answer.Key, StringComparison.Ordinal)).Value is { } reply
            ? new Answer(reply is PBFailResponse ? 400 : 200, reply)
            : Forward(call);
        Localizator.PreInit();
        SignIn();
        Player.Wallet.SetStar(9);
    }

    private static Player Player => AppDirector.Player!;
    private static HomeCharacter Wenri => Home.Characters!.GetHomeCharacter("wenri_basic")!;

    /// <summary>
    /// Two managers lead lessons, and one of them being busy is enough.
    /// </summary>
    private static bool IsLearning => HomeTutorialManager.IsBusy || SuddenlyTutorialManager.IsBusy;

    /// <summary>The town is the player's, and nothing of a lesson is left in it.</summary>
    private static bool IsFree =>
        Home.EnableGlobalAction && !IsLearning && !Host.Current.Scenes.Find<TutorialView>().Exists()
        && Home.Characters!.GetAllHomeCharacters().All(visitor => visitor.Object.Need<MainFsm>().IsActive && visitor.Object.Find<SortingGroup>()!.DrawingLayer == "");

    [Theory]
    [InlineData(2, 2)]
    [InlineData(2, 0)]
    [InlineData(5, 5)]
    public void The_first_place_is_held_and_decorated(int won, int justWon)
    {
        ComeHome(won, justWon, learned: 0);
        // The films wait for taps that Learn doesn't give, so they are worked off first.
        WakeHeaps();
        Learn();
        Assert.Equal((true, true), (TutorialData.IsDecoTutorialCompleted(), Player.Inventory.GetDeco(Bench) is { Status: true }));
        // After two stages the way ends at the intro button for the next stage, so IsFree is not
        // what is waited for; after five the town itself is free.
        Assert.True(Host.StepUntil(() => won > 2 ? IsFree : UIManager.IsActivated<HomeIntroBtnStage>()), string.Join("\n", Logged));
        Assert.Empty(Logged);
    }

    /// <summary>The program ended after the decoration was paid, and before the lesson was over.</summary>
    [Fact]
    public void Who_has_decorated_already_knows_how()
    {
        Player.Inventory.AddDeco(Bench, status: true, closed: false);
        ComeHome(3, learned: 0);
        // The learner does nothing here: the placed bench alone must complete the lesson.
        Assert.True(Host.StepUntil(() => TutorialData.IsDecoTutorialCompleted() && IsFree));
    }

    [Theory]
    [InlineData(PBMissionType.Character, "gavri", 10100)]
    [InlineData(PBMissionType.Deco, "", 10200)]
    public void A_wish_comes_true_by_the_hand_of_its_lesson(PBMissionType type, string toGroup, int lesson)
    {
        ComeHomeToWish(type, toGroup);
        Learn();
        Assert.True(TutorialData.IsCompleted(lesson));
        Assert.True(HomeCharacter.IsMissionBusy);
        // The lesson is completed before the wish is. Its scene plays on by itself, and a second
        // lesson, about friendship, follows when the mission is gone.
        Assert.True(Host.StepUntil(() => !Wenri.HasMission));
        Learn();
        Assert.True(TutorialData.IsCompleted(TutorialData.HOME_SUDDENLY_TUTO_DECO_FRIENDNESS_START));
        Assert.True(Host.StepUntil(() => IsFree));
        Assert.Empty(Logged);
    }

    /// <summary>At every edge and corner, or with a finger that the system takes away.</summary>
    [Theory]
    [InlineData(PBMissionType.Character, "gavri", 640, 1136)]
    [InlineData(PBMissionType.Character, "gavri", 1600, 900)]
    [InlineData(PBMissionType.Deco, "", 640, 1136)]
    [InlineData(PBMissionType.Deco, "", 1600, 900)]
    public void Whoever_drops_the_friend_in_a_wrong_place_can_lift_it_again(PBMissionType type, string toGroup, int width, int height)
    {
        Host.Display.Resize(new Vector2(width, height));
        ComeHomeToWish(type, toGroup);
        // One step done brings up the step in which Wenri is dragged.
        Reach(1);
        _learner.Think();
        // Words, place and drawing layer together describe the waiting step; each failed drop has
        // to restore all three.
        var before = (Learner.Words, Wenri.Transform.Position, Wenri.Object.Find<SortingGroup>()!.DrawingLayer);
        Assert.Equal("TutorialDefault", before.DrawingLayer);
        // The last entry, new(0.5f), means (0.5, 0.5) and is the one drop whose finger gets lost.
        foreach (var place in new Vector2[] { new(0, 0), new(0.5f, 0), new(1, 0), new(1, 0.2f), new(0, 0.5f), new(0, 1), new(1, 1), new(0.5f) })
        {
            _learner.Drop(place, isLost: place == new Vector2(0.5f));
            Assert.Equal(before, (Learner.Words, Wenri.Transform.Position, Wenri.Object.Find<SortingGroup>()!.DrawingLayer));
        }
        // After eight failed drops the same lesson must still be passable.
        Learn();
        Assert.True(HomeCharacter.IsMissionBusy);
        Assert.Empty(Logged);
    }

    /// <summary>Wherever the other one has walked: also at the corners of the ground, and where the view ends with the town.</summary>
    [Theory]
    [InlineData(640, 1136)]
    [InlineData(1600, 900)]
    public void Friends_wait_some_steps_apart_with_nothing_above_them(int width, int height)
    {
        Host.Display.Resize(new Vector2(width, height));
        ComeHomeToWish(PBMissionType.Character, "gavri");
        Reach(1);
        var other = Home.Characters!.GetHomeCharacter("gavri_basic")!;
        foreach (var place in new Vector2[] { new(6.4f, -0.7f), new(-7.7f, 0.6f), new(0, 3.7f), new(7.2f, -6), new(7.2f, -9.3f), new(-8, -9.3f), new(4, -17.6f) })
        {
            other.StandAt(place);
            // A new step is set up for each place and ended below, so that Wenri is positioned
            // anew against the other one.
            var step = new CharacterMissionDragTutorialComponent();
            Learner.View!.InitTutorialView(step);
            _learner.Think();
            Assert.InRange(Wenri.GetDistance(other), 2.5f, 3.5f);
            // Tap returns the object it hit. Getting Wenri at the position of the hand proves that
            // nothing lies above.
            Assert.Equal(Wenri.Object, Host.Tap(Host.MainCamera!.WorldToScreen(step.GetHandPos())));
            step.End();
        }
    }

    [Fact]
    public void No_lesson_leads_to_a_place_that_is_closed()
    {
        ComeHomeToWish(PBMissionType.Deco);
        Assert.True(Host.StepUntil(() => DecoMissionStartTutorialComponent.MissionChar.Exists()));
        Player.Inventory.GetDeco(Bench)!.Closed = true;
        // No step is made after closing the bench, so MissionChar has to look at the inventory
        // whenever it is read. The wish itself stays.
        Assert.Equal((true, null), (Wenri.HasDecoMission, DecoMissionStartTutorialComponent.MissionChar));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_lesson_speaks_of_stays_in_view_when_the_window_changes(bool isWish)
    {
        if (isWish) ComeHomeToWish(PBMissionType.Character, "gavri");
        else ComeHome(2, learned: 0);
        // The wish is tried at its second step, the first decoration at its first.
        Reach(isWish ? 1 : 0);
        // The widest one shows the whole town, and its middle is elsewhere.
        foreach (var width in (int[])[2700, 640])
        {
            Host.Display.Resize(new Vector2(width, 1136));
            _learner.Think();
        }
        Learn();
        Assert.Empty(Logged);
    }

    /// <summary>It has opened at its newest page.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_album_leafs_to_the_photo_that_its_lesson_speaks_of(bool isFolded)
    {
        ComeHome(60);
        Assert.True(Host.StepUntil(() => IsAtHome));
        Player.Inventory.AddPhoto("photo_landing");
        // Puts the first photo set among the rewarded ones, which is the folded case.
        if (isFolded) Player.RewardPhotoSetList.Add(MasterData.GetPhotoSetsFromMaxStageNo(1)[0].No);
        var album = UIManager.ShowUI<HomePhotoAlbumPopup>()!;
        Reach(0);
        _learner.Think();
        var (photo, window) = (album.GetExistPhoto()!.Area!, album.Object.FindNamed("ScrollList")!.Area!);
        // The photo's position is brought into the window's own coordinates first, because Rect is
        // measured there.
        Assert.True(window.Rect.Contains(window.Transform.ToLocal(photo.Transform.Position).AsVector2()));
        Learn();
        Assert.True(TutorialData.IsCompleted(TutorialData.HOME_SUDDENLY_TUTO_ALBUM_INTRODUCE_ON_ALBUM));
    }

    [Fact]
    public void A_story_can_be_tried_again_until_the_answer_is_right()
    {
        ComeHomeToWish(PBMissionType.Story);
        Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        _learner.DoIt();
        // As the server keeps it until the photo is fetched.
        ((PBUserContentResponse)_answers["/api/userContent/check"]).UserMission[0].MissionType = PBMissionType.StoryRemain;
        // Two wrong answers and then the right one: the explanation must still be there before
        // each attempt.
        foreach (var isRight in new[] { false, false, true })
        {
            _learner.Think();
            Assert.True(Learner.View.Exists());
            Assert.False(UIManager.IsActivated<HomeHeartButton>(), "It lies where the answers are.");
            Host.Tap(Host.Scenes.FindAll<HomeStoryChoiceContent>().Find(answer => answer.IsRight == isRight)!.Object);
        }
        // The right answer leaves a reward waiting, and the heart button that was hidden during
        // the lesson returns.
        Assert.True(Host.StepUntil(() => Wenri.HasStoryReward));
        Assert.True(UIManager.IsActivated<HomeHeartButton>());
        Assert.True(TutorialData.IsCompleted(TutorialData.HOME_SUDDENLY_TUTO_STORY_MISSION_START));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_lesson_makes_room_for_the_message_that_the_server_is_lost()
    {
        ComeHomeToWish(PBMissionType.Story);
        Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        Backend.Answer = _ => null;
        // With no answer to be had, some request must fail before the loss is noticed, so a quiet
        // one is sent.
        Server.RequestQuietly<PBSuccessResponse>(ServerAPI.BAN, null);
        Assert.True(Host.StepUntil(() => !Server.IsReachable));
        Assert.False(AppDirector.CheckNetworkState());
        Host.Step();
        // The lesson's view would otherwise lie together with the popup on the screen; one step
        // after the check only the popup is left.
        Assert.Equal((false, true), (Learner.View.Exists(), Host.Scenes.Find<ImagePopup>().Exists()));
    }

    [Theory]
    [InlineData(700, "build")]
    [InlineData(800, "edit")]
    [InlineData(10000, "edit")]
    [InlineData(10500, "album")]
    [InlineData(10600, "visitors")]
    public void What_is_new_is_shown_by_doing_it(int lesson, string moment)
    {
        // For lesson 700 the last one learned is 699, so 700 is next. Lessons from 10000 on are
        // not part of that sequence and start with 900 learned.
        ComeHome(8, learned: lesson < 10000 ? lesson - 1 : 900);
        Assert.True(Host.StepUntil(() => IsAtHome));
        // Marks 10000, 10100 and so on to 10600 as done, so that none of them steps in before the
        // lesson of the sequence. For a lesson from 10000 on the loop does nothing.
        for (var other = 10000; lesson < 10000 && other <= 10600; other += 100) TutorialData.SetClearTutorial(other);
        switch (moment)
        {
            case "build":
                Home.Town!.BuildDeco(HomeTownManager.GetActor<SpotActor>(Garden)!, Arch);
                break;
            case "edit":
                UIManager.PushState();
                UIManager.CloseAll();
                UIManager.ShowUI<HomeDecoEdit>()!.SetSpotType("garden", Garden, Arch);
                break;
            case "album":
                Player.Inventory.AddPhoto("photo_landing");
                UIManager.ShowUI<HomePhotoAlbumPopup>();
                break;
            case "visitors": UIManager.ShowUI<HomeCharacterList>(); break;
        }
        Learn();
        Assert.True(TutorialData.IsCompleted(lesson));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lesson_closes_the_wardrobe_and_waits_for_none_that_is_closed(bool isOpen)
    {
        ComeHome(8);
        Assert.True(Host.StepUntil(() => IsAtHome));
        if (isOpen) UIManager.ShowUI<HomeCostumeEditList>()!.InitList(Wenri, isLongTab: false);
        var lesson = new TutorialExecuter();
        lesson.SetTutorialInfo(Home.SuddenlyTutorial!, new TutorialMaterial
        {
            StepList = [new CostumeEditCloseClickTutorialComponent()],
            DontSendCompleteCallToServer = true,
        });
        Util.Run(lesson.TakeAllSteps());
        // With the wardrobe closed no explanation appears, and Learn would fail while waiting for
        // one.
        if (isOpen) Learn();
        // The short limit of one second is what proves that the step doesn't wait for a closed
        // wardrobe.
        Assert.True(Host.StepUntil(() => !lesson.HasSteps && IsFree, limit: Clock.StepsPerSecond));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(PBMissionType.Character, "gavri", 0)]
    [InlineData(PBMissionType.Character, "gavri", 1)]
    [InlineData(PBMissionType.Deco, "", 0)]
    [InlineData(PBMissionType.Deco, "", 1)]
    [InlineData(PBMissionType.Story, "", 0)]
    public void A_wish_that_ends_meanwhile_leaves_the_town_as_it_was(PBMissionType type, string toGroup, int steps)
    {
        ComeHomeToWish(type, toGroup);
        Reach(steps);
        // The stored answer is emptied together with the mission, so the wish is gone from both
        // places.
        EventManager.UserEventInfo = new PBUserContentResponse();
        Wenri.EndMission();
        // Half a second is all the lesson has to notice and to clean up.
        Assert.True(Host.StepUntil(() => IsFree, limit: Clock.StepsPerSecond / 2));
        Assert.False(TutorialData.IsSuddenlyCompleted(10100));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_leaves_the_town_in_the_middle_finds_the_lesson_again(int steps)
    {
        ComeHome(2, learned: 0);
        Reach(steps);
        // Leaving drops the lesson halfway. The second ComeHome sets the progress back to 0
        // learned, and Learn has to find it from its beginning.
        Enter("Elsewhere");
        ComeHome(2, learned: 0);
        Learn();
        Assert.True(TutorialData.IsDecoTutorialCompleted());
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_decoration_that_the_server_refuses_teaches_nothing()
    {
        ComeHome(2, learned: 0);
        // Two steps done leave the step that buys the bench, so the next DoIt runs into the
        // refusal.
        Reach(2);
        var bought = _answers["/api/deco/buy"];
        _answers["/api/deco/buy"] = new PBFailResponse { ErrorCode = 1808 };
        _learner.DoIt();
        Assert.True(Host.StepUntil(() => !IsLearning));
        // The nine stars of the constructor are complete again and the lesson stays open.
        Assert.Equal((false, 9), (TutorialData.IsDecoTutorialCompleted(), Player.Wallet.Stars));
        // With the old answer back, the same player can take the lesson anew after leaving the
        // town.
        _answers["/api/deco/buy"] = bought;
        Enter("Elsewhere");
        ComeHome(2, learned: 0);
        Learn();
        Assert.True(TutorialData.IsDecoTutorialCompleted());
    }

    /// <param name="learned">The number of the last lesson.</param>
    private void ComeHome(int wonStages, int justWon = 0, int learned = 900)
    {
        SampleTown.Win(Host, wonStages, justWon);
        // Set before the scene loads, so that the town comes up knowing which lessons are done.
        Player.LastCompleteSequenceTutorialId = learned;
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
    }

    /// <summary>Wenri has one, and all that it takes to come true is there.</summary>
    private void ComeHomeToWish(PBMissionType type, string toGroup = "")
    {
        foreach (var id in new[] { "gavri_basic", "pesko_basic" }) CharacterManager.AddCharacter(id, 1);
        // The bench has to be placed and not closed, or a wish about decorations would have no
        // place to lead to.
        Player.Inventory.AddDeco(Bench, status: true, closed: false);
        _answers["/api/userContent/check"] = new PBUserContentResponse
        {
            UserMission =
            {
                new PBUserMission { MissionType = type, MissionNo = 1, Seq = 7, CharId = "wenri_basic", ToCharGroupId = toGroup, OpenDate = new Timestamp() },
            },
        };
        // Thirty stages with none just won, and 900 learned, keep films and the lessons of the
        // sequence out of the way.
        ComeHome(30);
    }

    /// <summary>After a stage the town's films ask for a tap here and there.</summary>
    private void WakeHeaps()
    {
        // The loop ends when no tap sign has shown up for ten seconds, so even a town without
        // heaps costs that much time.
        while (Host.StepUntil(() => Host.Scenes.FindNamed("Home_DecoTap(Clone)").Exists(), 10 * Clock.StepsPerSecond))
        {
            Host.Tap(Host.Scenes.FindNamed("Home_DecoTap(Clone)")!.FindAbove<DirtySpotActor>()!.Object);
            // Gives the tapped sign time to go before the next search.
            Host.Step(30);
        }
    }

    private void Learn()
    {
        Reach(0);
        for (var steps = 0; Learner.View.Exists(); steps++)
        {
            // A lesson may take five steps at most; a view still there after the fifth fails with
            // its words instead of looping on.
            Assert.True(steps < 5, $"It never ends: {Learner.Words}");
            _learner.DoIt();
            // Between two steps the view is gone for a while, so its absence alone is no end:
            // either the managers are idle or the next view is up.
            Assert.True(Host.StepUntil(() => !IsLearning || Learner.View.Exists()));
        }
    }

    private void Reach(int steps)
    {
        // With steps 0 it just waits for the first explanation; with 2 it carries out two steps
        // and leaves the third one open.
        Assert.True(Host.StepUntil(() => Learner.View.Exists()), $"Nothing is explained. {string.Join('\n', Logged)}");
        for (; steps > 0; steps--)
        {
            _learner.DoIt();
            Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        }
    }
}
