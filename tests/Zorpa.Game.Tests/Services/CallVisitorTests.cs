/*
 * Checks that a character bought over a failing connection is paid for once, by losing either the
 * request or its answer and then trying again.
 */
namespace Zorpa.Tests;

/// <summary>The saucer is called just when the connection goes.</summary>
public sealed class CallVisitorTests : RealServerTest
{
    private static (long Rubies, int Visitors) Held =>
        (AppDirector.Player!.Wallet.Rubies, AppDirector.Player.CharactersInInventory.Sum(visitor => visitor.Amount));

    /// <param name="isHeard">Only the answer is lost.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_tries_again_pays_once_and_one_visitor_comes(bool isHeard)
    {
        UIManager.GenerateManager();
        SignIn();
        EventManager.Check();
        Wait();
        Backend.Answer = call =>
        {
            // If isHeard, the server carries out the purchase and its answer is dropped; otherwise
            // the server learns nothing of it.
            if (isHeard) Forward(call);
            return null;
        };
        var gacha = EventManager.GetGachaEvent()[0];
        CharacterManager.GachaCharacter(gacha.EventMaster.EventNo, gacha.BillingId2, () => Hear("came"));
        UIManager.GetUI<HomePurchasePopup>()!.OnClickOk();
        Wait();
        Assert.Equal((0, (50, 1)), (Heard.Count, Held));

        Backend.Answer = Forward;
        // This tries again. The price of 15 is taken once, 50 − 15 = 35, even where the server had
        // already made the purchase.
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait();
        Assert.Equal(("came", (35, 2)), (string.Join(' ', Heard), Held));
        // Loading the home data again must not change the numbers, so what the server holds
        // agrees.
        HomeDataInitializer.LoadHomeInfo(() => Hear("home"));
        Wait();
        Assert.Equal(("came home", (35, 2)), (string.Join(' ', Heard), Held));
    }
}
