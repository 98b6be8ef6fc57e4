/*
 * Checks what single kinds of message add to the common one: sizes, pictures, buttons, prices and
 * second questions. Options go in through Dialogue.Table, answers are noted in _heard, and Part
 * looks for a button or text by name and finds nothing if it isn't shown. Some kinds ask a second
 * question in another message, which Question finds as the one other dialogue in the scene. A
 * message of the same kind is shown repeatedly in several tests, because nothing of the earlier
 * one may remain.
 */
using PB.Enum;
using PB.Item;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>What each kind of message adds.</summary>
public sealed class DialogueKindTests : ScreenTest
{
    private readonly List<string> _heard = [];

    public DialogueKindTests() => UIManager.OnLoadIntro();

    [Theory]
    [InlineData(0.3, "1 MB")]
    [InlineData(12.5, "13 MB")]
    [InlineData(1536.2, "1536 MB")]
    public void Downloads_are_told_in_whole_megabytes(double size, string text)
    {
        var table = Dialogue.Table("resourceSize", size);
        Assert.Equal(text, Part(Dialogue.Show<ResourceConfirmDialogue>(table)!, "Size")!.Find<Text>()!.Value);
        Assert.Equal(text, Part(Dialogue.Show<SpaceWarningDialogue>(table)!, "Size")!.Find<Text>()!.Value);
    }

    [Fact]
    public void A_warning_can_be_continued_instead_of_agreed_to()
    {
        // With isContinue the Continue button takes the place of Ok and calls the action that was
        // passed for agreeing.
        var dialogue = Dialogue.Show<WarningDialogue>(Dialogue.Table("isContinue", true), () => _heard.Add("on"), null)!;
        Host.Step(30);
        Assert.Null(Part(dialogue, "Ok"));
        Host.Tap(Part(dialogue, "Continue")!);
        Assert.Equal(["on"], _heard);
        // False and no table at all come to the same: Ok is back and Continue gone, although the
        // warning before had it the other way round.
        foreach (var table in new[] { Dialogue.Table("isContinue", false), null })
        {
            Dialogue.Show<WarningDialogue>(table);
            Assert.Equal((true, false), (Part(dialogue, "Ok").Exists(), Part(dialogue, "Continue").Exists()));
        }
    }

    [Fact]
    public void The_picture_stays_until_another_one_is_asked_for()
    {
        var seen = new List<string>();
        // The null stands for a message without an imageType. It keeps the picture of the one
        // before, which is why Sad is seen twice.
        foreach (var picture in new[] { "Happy", "Sad", null, "NoCash" })
        {
            var popup = Dialogue.Show<ImagePopup>(picture is null ? null : Dialogue.Table("imageType", picture))!;
            seen.Add(string.Join(' ', popup.Object.FindAll<ImagePopupContentType>().Select(content => content.Type)));
        }
        Assert.Equal(["Happy", "Sad", "Sad", "NoCash"], seen);
    }

    [Fact]
    public void A_guest_is_warned_before_an_account_is_linked()
    {
        MasterData.Initialize();
        var table = Dialogue.Table("reward", "ruby", "rewardCount", 30, "showFacebookProvider", true, "hideOkButton", false);
        var offer = Dialogue.Show<MigrationDialogue>(table, () => _heard.Add("linked"), null)!;
        Assert.Equal("X30", Part(offer, "Count")!.Need<Text>().Value);
        Part(offer, "Vessa")!.Need<Button>().Click();
        // Back closes the warning that the click has opened, not the offer below it, and nothing
        // has been linked.
        Host.PressBack();
        Assert.Equal((true, 0), (offer.Object.IsActive, _heard.Count));

        Part(offer, "Facebook")!.Need<Button>().Click();
        // The warning is the other dialogue in the scene. Agreeing to it runs the action of the
        // offer and closes that too.
        Host.Scenes.FindAll<BaseDialogue>().Single(dialogue => dialogue != offer).OnClickOk();
        Assert.Equal((false, "linked"), (offer.Object.IsActive, Assert.Single(_heard)));

        // The setting outweighs the table, which still asks for this provider to be shown.
        Setting.IsFacebookOn = false;
        Dialogue.Show<MigrationDialogue>(table);
        Assert.Equal((true, false), (Part(offer, "Vessa").Exists(), Part(offer, "Facebook").Exists()));
    }

    [Fact]
    public void A_town_is_given_up_only_after_a_second_question_and_each_time_anew()
    {
        for (var i = 0; i < 2; i++)
        {
            var dialogue = ShowTowns();
            dialogue.OnClickTopSection();
            // The first click has opened the second question. Until that is answered, further
            // clicks on the towns change nothing: neither another question appears nor is the
            // cancel action called.
            dialogue.OnClickBottomSection();
            dialogue.OnClickCancel();
            Question(dialogue).OnClickCancel();
            // Refusing the question leads back to the towns. One choice is noted per round, so i
            // is what the earlier rounds left in the list.
            Assert.Equal((true, i), (dialogue.Object.IsActive, _heard.Count));
            dialogue.OnClickBottomSection();
            Question(dialogue).OnClickOk();
            Assert.False(dialogue.Object.IsActive);
        }
        Assert.Equal(Enumerable.Repeat("AuthLoadExistingUserData", 2), _heard);
        // With no second question open, cancelling goes through to the caller's action and closes
        // the message.
        var last = ShowTowns();
        last.OnClickCancel();
        Assert.Equal(("cancel", false), (_heard[^1], last.Object.IsActive));
    }

    [Fact]
    public void Another_message_in_place_of_the_second_question_leaves_the_choice_open()
    {
        var dialogue = ShowTowns();
        dialogue.OnClickTopSection();
        // Takes the place of the open question without answering it. The towns must notice and let
        // the player choose again, instead of waiting for an answer that can't come.
        Dialogue.Show<BaseDialogue>(null);
        dialogue.OnClickBottomSection();
        Question(dialogue).OnClickOk();
        Assert.Equal(("AuthLoadExistingUserData", false), (Assert.Single(_heard), dialogue.Object.IsActive));

        // A question about towns of before must not decide about these.
        ShowTowns().OnClickTopSection();
        ShowTowns();
        // Showing the towns again has taken the old question away and used the same dialogue
        // object once more.
        Assert.Equal(dialogue, Assert.Single(Host.Scenes.FindAll<BaseDialogue>()));
    }

    [Theory]
    [InlineData(30, 20, 33, "Sale 30 20 33")]
    [InlineData(30, 0, 0, "Normal 30")]
    [InlineData(0, 0, 50, "Free")]
    public void An_offer_has_the_button_of_its_price(int price, int salePrice, int rate, string seen)
    {
        var offer = UIManager.ShowUI<SalesDialogue>()!;
        offer.SetData("words", new PBIngameProductInfo { SellType = PBSellType.SellRuby, Price = price, SalePrice = salePrice, SaleRate = rate }, () => _heard.Add("bought"));
        offer.ActiveSaleTag();
        // Single fails on a second button too, so the buttons for sale, normal price and free
        // can't be seen together. Close is left out of the count.
        var button = Assert.Single(offer.Object.FindAll<Button>(), button => button.Object.Name != "Close");
        // Keeps the texts that are whole numbers, in the order they are found: price, sale price
        // and rate for a sale. A price of 0 gives Free without a number, even with a rate of 50.
        var numbers = button.Object.FindAll<Text>().Select(text => text.Value).Where(text => int.TryParse(text, out _));
        Assert.Equal(seen, string.Join(' ', [button.Object.Name, .. numbers]));

        button.Click();
        Assert.Equal(("bought", ""), (Assert.Single(_heard), Open(UICanvasType.ON_UI)));
    }

    /// <summary>
    /// The amounts come as long for the device and as int for the account, and the dialogue has to
    /// take both. The chosen option is noted by its name, a refusal as cancel.
    /// </summary>
    private DataMigrationDialogue ShowTowns() => Dialogue.Show<DataMigrationDialogue>(
        Dialogue.Table(
            "deviceStageNo", 12, "deviceCoin", 5L, "deviceRuby", 6L, "accountStageNo", 7, "accountCoin", 8, "accountRuby", 9, "isVessaAccount", false,
            "migrationAccountAction", new AuthManager.AuthUserDataMigrationHandlerCallbackDelegate(option => _heard.Add($"{option}"))),
        null,
        () => _heard.Add("cancel"))!;

    /// <summary>
    /// Fails unless there is exactly one other dialogue, so looking for the question also proves
    /// that it was asked once.
    /// </summary>
    private BaseDialogue Question(BaseDialogue about) => Host.Scenes.FindAll<BaseDialogue>().Single(dialogue => dialogue != about);

    private static SceneObject? Part(BaseDialogue dialogue, string name) => dialogue.Object.FindNamed(name);
}
