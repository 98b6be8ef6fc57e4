/*
 * Signs in by hand on a server set up for developers, and checks which player, phase and content
 * follow from the typed text and the stored choice. Open has to come before LogIn, because it
 * brings up the login scene whose field and button LogIn uses.
 */
using static Zorpa.ServerAPI;

namespace Zorpa.Tests;

/// <summary>Developers come in as whoever they want to be.</summary>
public sealed class DeveloperLoginTests() : RealServerTest(new Backend.ServerSettings { IsForDevelopers = true })
{
    // Looked up at each use, since Open loads the scenes anew and an input field kept from before
    // could be a dead one.
    private InputField Id => Host.Scenes.Find<InputField>()!;

    // The stored choice picks the phase: 3 gives BETA and 6 gives DEVELOPER3. In these rows just 0
    // and 7 ask for the resource list.
    [Theory]
    [InlineData(0, ServerPhase.ALPHA, true)]
    [InlineData(1, ServerPhase.ALPHA, false)]
    [InlineData(3, ServerPhase.BETA, false)]
    [InlineData(6, ServerPhase.DEVELOPER3, false)]
    [InlineData(7, ServerPhase.RC, true)]
    public void A_typed_number_leads_into_that_players_game(int choice, ServerPhase phase, bool isContentFetched)
    {
        Host.Preferences.Set("Server_Phase", choice);
        Open();
        LogIn("7 & 8");
        Assert.True(Host.StepUntil(() => IsAtHome), string.Join('\n', Logged));
        // The space and the ampersand must arrive unchanged, so the text has to survive its way to
        // the server and back.
        Assert.Equal(("7 & 8", phase), (User.UID, Phase));
        Assert.Equal(isContentFetched, Backend.Paths.Any(path => path.StartsWith("/api/resource/list", StringComparison.Ordinal)));

        Open();
        Assert.Equal(("7 & 8", choice), (Id.Value, Host.Preferences.Number("Server_Phase")));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Nobody_comes_in_without_a_number_or_where_the_server_is_for_players()
    {
        Open();
        LogIn("");
        Host.Step(60);
        Assert.Empty(Backend.Calls);

        Backend.Answer = call => new Answer(400);
        LogIn("7");
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<BaseDialogue>().Exists()));
        Assert.Contains("The door stayed shut", Read<BaseDialogue>());
        Assert.Equal((false, 1), (Server.IsLoginSuccess, Backend.Calls.Count));

        Backend.Answer = Forward;
        // Adds nothing to the field, where the 7 of the refused try still stands; an empty field
        // would send no call, as above.
        LogIn("");
        Assert.True(Host.StepUntil(() => Server.IsLoginSuccess), "There is no second try.");
    }

    private void Open()
    {
        Host.Scenes.Load(Scene.INIT_SCENE);
        Assert.True(Host.StepUntil(() => SceneManager.IsScene(Scene.LOGIN_SCENE) && SceneManager.State == SceneManager.SceneLoadingState.END));
        Host.Step(60);
    }

    private void LogIn(string more)
    {
        Host.Tap(Id.Object);
        Host.Type(more);
        Host.Tap(Host.Scenes.Find<LoginSceneManager>()!.Object.FindNamed("LoginButton")!);
    }
}
