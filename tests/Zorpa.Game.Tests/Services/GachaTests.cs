/*
 * Checks that failure codes 1303 and 1306 bring a message whose Ok closes both gacha screens and
 * frees the town, while 1305 does neither.
 */
namespace Zorpa.Tests;

public sealed class GachaTests : ScreenTest
{
    public GachaTests() => UIManager.OnLoadIntro();

    [Theory]
    [InlineData(1303, true)]
    [InlineData(1306, true)]
    [InlineData(1305, false)]
    public void An_offer_that_has_ended_closes_the_gacha_and_frees_the_town(long code, bool hasEnded)
    {
        Template<HomeGacha>();
        UIManager.ShowUI<HomeGacha>();
        UIManager.ShowUI<HomeGachaAppear>();
        // Starts as false, so that true at the end comes from handling the failure.
        Home.EnableGlobalAction = false;

        CharacterManager.OnGachaFail(code);
        var message = Host.Scenes.Find<BaseDialogue>();
        Assert.Equal(hasEnded, message.Exists());
        message?.OnClickOk();
        Assert.Equal((hasEnded, !hasEnded, !hasEnded), (Home.EnableGlobalAction, UIManager.IsActivated<HomeGacha>(), UIManager.IsActivated<HomeGachaAppear>()));
    }
}
