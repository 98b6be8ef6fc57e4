/*
 * Takes a player who has finished the first stage through the coin game that runs while missing
 * content is fetched from a server. A test publishes an offer and comes back with the first stage
 * marked as cleared. Then it alternates between Ask, which steps the host until a dialogue is
 * open, and Answer, which presses one of its buttons. The offer's folder is shared by the server's
 * settings and the test.
 */
using PB.Common;
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>Between the first stage and the second one: coins fly while what is missing is fetched.</summary>
public sealed class CoinGameTests : RealServerTest
{
    private readonly OfferedContent _offer;

    public CoinGameTests() : this(new OfferedContent(Directory.CreateTempSubdirectory("zorpa-").FullName)) { }

    /// <summary>
    /// The offer must exist before the base is constructed with its folder, so the public
    /// constructor makes it and hands it on.
    /// </summary>
    private CoinGameTests(OfferedContent offer) : base(new ServerSettings
    {
        ContentFolder = offer.Folder.Location,
        Content = new ServerSettings().Content,
    }, beginsInTown: false) => _offer = offer;

    private static bool IsPlaying => SceneManager.IsIngameScene && PlayMode.Current.Goals == GoalForm.Coins && Shot.IsAwaited;

    [Fact]
    public void What_is_missing_is_fetched_with_consent_and_the_coins_are_the_players()
    {
        _offer.Bundle("late", "new");
        _offer.Publish();
        ComeBackAfterFirstStage();
        Assert.Contains("still packed up", Ask<ResourceConfirmDialogue>());
        Answer<ResourceConfirmDialogue>(isYes: false);
        Assert.Contains("Without these", Ask<BaseDialogue>());
        // Refusing the warning as well brings the first question back.
        Answer<BaseDialogue>(isYes: false);
        Ask<ResourceConfirmDialogue>();
        Answer<ResourceConfirmDialogue>(isYes: true);

        Assert.True(Host.StepUntil(() => IsPlaying));
        var begun = Host.Clock.RealTime;
        Game.StageClear.AddCoin(500);
        // The 500 coins just added yield 200 points, not 500.
        Assert.Equal(200, Game.StageClear.GetCoinPoint());
        Assert.Contains("in its place", Ask<ImagePopup>());
        Assert.InRange(Host.Clock.RealTime - begun, 25, 35);
        Assert.Equal(1230, AppDirector.Player!.Wallet.Coins);
        Answer<ImagePopup>(isYes: true);
        Assert.True(Host.StepUntil(() => SceneManager.IsScene(Scene.INTRO_SECOND_SCENE)));
        Assert.Null(TutorialDownLoader.Instance);
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData("/api/resource/list")]
    [InlineData("/api/stage/balance")]
    [InlineData("/api/game/gamestart")]
    public void Whatever_fails_on_the_way_there_is_told_and_tried_again(string path)
    {
        _offer.Publish();
        // The game start fails with status 206, the other two with 500; requests to other paths
        // still reach the server.
        Backend.Answer = call => call.Path.StartsWith(path, StringComparison.Ordinal)
            ? new Answer(path.EndsWith("start", StringComparison.Ordinal) ? 206 : 500, new PBValidationResponse { ErrorCode = 1012 })
            : Forward(call);
        ComeBackAfterFirstStage();
        Ask<ImagePopup>();
        Backend.Answer = Forward;
        Answer<ImagePopup>(isYes: true);
        Assert.True(Host.StepUntil(() => IsPlaying));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_offer.Folder.Location, recursive: true);
    }

    private void ComeBackAfterFirstStage()
    {
        Localizator.PreInit();
        SignIn();
        // The key begins with the player's UID, so it can be set only after signing in.
        Host.Preferences.Set($"{User.UID}PLAY_CLEAR", 1);
        SceneManager.LoadIntroScene();
    }

    private string Ask<T>() where T : BaseDialogue
    {
        Assert.True(Host.StepUntil(() => Open<T>().Exists()), $"Nothing is asked. {string.Join('\n', Logged)}");
        return Open<T>()!.Object.FindNamed("Description")!.Need<Text>().Value;
    }

    private void Answer<T>(bool isYes) where T : BaseDialogue
    {
        if (isYes) Open<T>()!.OnClickOk();
        else Open<T>()!.OnClickCancel();
    }

    /// <summary>
    /// Compares exact types, because a ResourceConfirmDialogue is a BaseDialogue too and would
    /// otherwise be taken for the plain one.
    /// </summary>
    private T? Open<T>() where T : BaseDialogue =>
        Host.Scenes.FindAll<T>().Find(message => message.GetType() == typeof(T) && message.Object.IsActiveInTree);
}
