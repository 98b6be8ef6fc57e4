/*
 * Buys two steps of one offer in a row, from the town's icon through the package popup to the
 * thanks, against the real server. The events have to be known before the icon can be tapped, and
 * each purchase has to be thanked for before the next begins. In the end the offer must stand at
 * its third step with that step's price.
 */
namespace Zorpa.Tests;

public sealed class OfferPurchaseTests : RealServerTest
{
    [Fact]
    public void From_the_icon_in_the_town_one_step_after_the_other_becomes_the_players()
    {
        Enter("OstrelScene");
        StartPlatform();
        SignIn();
        SampleGame.Show<HomeSideButtons>();
        var isKnown = false;
        EventManager.Check(() => isKnown = true);
        Assert.True(Host.StepUntil(() => isKnown));
        Host.Step();
        // The newest offer is the first one, and another one sells a single product.
        Host.Tap(Host.Scenes.FindAll<HomeSalesButton>().Find(icon => icon.Object.FindNamed("event_feast(Clone)").Exists())!.Object);
        var offer = UIManager.GetUI<HomeSalesPopup>()!;
        Host.Step(30);
        foreach (var button in (string[])["BuyGoods", "BuyCash"])
        {
            Host.Tap(offer.Object.FindNamed("Buttons")!);
            Host.Step(60);
            Host.Tap(UIManager.GetUI<HomeShopPackagePopup>()!.Object.FindNamed(button)!);
            string? thanks = null;
            // The condition does the tapping too: whenever a price choice is there it is tapped,
            // so one wait serves a purchase that asks for a price and one that doesn't. Thanks
            // keeps the text, as the dialogue is read only here.
            Assert.True(Host.StepUntil(() =>
            {
                if (Host.Scenes.FindNamed("choice(Clone)") is { } price && price.Exists()) Host.Tap(price);
                return (thanks = Host.Scenes.Find<BaseDialogue>() is { Object.IsActive: true } ? Read<BaseDialogue>() : null) is not null;
            }), string.Join('\n', Logged));
            Assert.Contains("Thank you", thanks);
            Assert.False(UIManager.IsActivated<HomeShopPackagePopup>());
            Host.Step(60);
        }
        Assert.Equal((3, "$2.99"), (EventManager.CurrentBuyEnableSeqOfSalesPopupEvent(offer.Data), offer.Object.FindNamed("Price")!.Find<Text>()!.Value));
    }
}
