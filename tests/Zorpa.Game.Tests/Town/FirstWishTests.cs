/*
 * Plays Wenri's wishes against the game's own server, from signing in to the photo that a told
 * story leaves behind. GetAWish comes first in each test, as it signs in, loads the town and lets
 * time pass until there is a story mission; TellAStory needs such a mission and uses it up.
 * Answers take their time, so the tests step the host until a condition holds instead of counting
 * steps.
 */
namespace Zorpa.Tests;

/// <summary>What a new player hears from the game's own server.</summary>
public sealed class FirstWishTests : RealServerTest
{
    private static HomeCharacter Wenri => Home.Characters!.GetHomeCharacter("wenri_basic")!;
    private static Player Player => AppDirector.Player!;

    [Fact]
    public void AfterSomeMinutesWenriTellsAStoryWhosePhotoIsThePlayersForGood()
    {
        GetAWish();
        var story = TellAStory();

        var (photo, hearts) = (Assert.Single(Player.Inventory.Photos).PhotoId, Player.Wallet.Hearts);
        Assert.Equal(MasterData.GetMissionStory(story)!.PhotoId, photo);
        Assert.Equal(MasterData.GetPhotoList(photo)!.Heart, hearts);
        var isToldAgain = false;
        // Loads the home anew from the server: what was won must still be there, and must not be
        // counted twice.
        HomeDataInitializer.LoadHomeInfo(() => isToldAgain = true);
        Assert.True(Host.StepUntil(() => isToldAgain));
        Assert.Equal((photo, hearts), (Assert.Single(Player.Inventory.Photos).PhotoId, Player.Wallet.Hearts));
        Assert.Empty(Logged);
    }

    /// <summary>Nobody has to leave for that.</summary>
    [Fact]
    public void WhoeverStaysHearsOfTheNextWish()
    {
        GetAWish();
        // Two rounds show that a later wish is followed by another one as well, not just the
        // first.
        for (var wishes = 0; wishes < 2; wishes++)
        {
            TellAStory();
            PassMinutes(5);
            // Unlike in GetAWish, nothing here asks for new contents, so the running game has to
            // do it.
            Assert.True(Host.StepUntil(() => Wenri.HasStoryMission));
        }
    }

    [Fact]
    public void ItWaitsWhileANewPartOfTheStoryBegins()
    {
        GetAWish();
        SampleTown.Win(Host, wonStages: 15, justWon: 15);
        HomeToDo.Start(isSpotCinematic: true);
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeDimmed>));
        Home.Town!.OnClickNextZoneButton();
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeNewEpisode>));
        // Leaves time for a lesson to push itself in; the wish must still be there and no lesson
        // may have begun.
        Host.Step(120);
        Assert.Equal((true, false), (Wenri.HasStoryMission, SuddenlyTutorialManager.IsBusy));
    }

    /// <returns>Its number.</returns>
    private int TellAStory()
    {
        // Read before the telling, because the mission is gone by the time the number is returned.
        var story = EventManager.GetCurrentMissionOf("wenri_basic")!.MissionNo;
        Wenri.StartStoryMissionSpeech();
        Wenri.EndStoryInteraction(MasterData.GetMissionStorySpeech(story).First(row => row.IsCheck));
        // The reward can be fetched only when it is there and the scene around the story is over,
        // so both are awaited.
        Assert.True(Host.StepUntil(() => Wenri.HasStoryReward && !HomeCharacter.IsMissionBusy));
        Wenri.StartStoryRewardSpeech();
        Assert.True(Host.StepUntil(() => !Wenri.HasMission));
        return story;
    }

    /// <summary>An answer that is still on its way would turn the game's clock back.</summary>
    private void PassMinutes(int minutes)
    {
        Assert.True(Host.StepUntil(() => !EventManager.RequestUserEvent));
        Pass(TimeSpan.FromMinutes(minutes));
    }

    private void GetAWish()
    {
        Localizator.PreInit();
        SignIn();
        (Player.MaxStageNo, Player.NextMainStageNo) = (3, 4);
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        Assert.True(Host.StepUntil(() => IsAtHome));
        // Nothing is wished for on arrival, which proves that the wish below comes from the
        // minutes passed.
        Assert.False(Wenri.HasMission);

        Pass(TimeSpan.FromMinutes(5));
        EventManager.UpdateUserContents();
        Assert.True(Host.StepUntil(() => Wenri.HasStoryMission));
    }
}
