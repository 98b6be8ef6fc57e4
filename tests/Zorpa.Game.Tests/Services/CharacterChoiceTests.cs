/*
 * Checks that the character in play changes once the server has agreed, and that characters held
 * at sign-in don't count as new.
 */
namespace Zorpa.Tests;

public sealed class CharacterChoiceTests : RealServerTest
{
    [Fact]
    public void Another_character_plays_once_the_server_has_agreed()
    {
        SignIn();
        var isDone = false;
        CharacterManager.ChangeInGameCharacter("pesko_basic", () => isDone = true);
        Wait();
        // Without the server's agreement the callback stays silent and the former character stays.
        Assert.Equal((false, "wenri_basic"), (isDone, CharacterManager.InGameCharacterId));

        // An empty answer with status 200 is enough, as the choice travels in the query.
        Backend.Answer = _ => new Answer(200);
        CharacterManager.ChangeInGameCharacter("pesko_basic", () => isDone = true);
        Assert.True(Host.StepUntil(() => isDone));
        Assert.Equal("pesko_basic", CharacterManager.InGameCharacterId);
        Assert.EndsWith("api/character/ingame?charId=pesko_basic", Backend.Paths.Last());
    }

    [Fact]
    public void Whoever_was_there_before_is_not_new_at_the_next_start()
    {
        SignIn();
        Assert.Equal(0, CharacterManager.GetNewCharacterCount());
    }
}
