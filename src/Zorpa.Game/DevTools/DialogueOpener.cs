/*
 * Turns the authored word `_dialogue` into one window at a tap on the button. The handler first
 * makes sure that master data and the UI manager are there, then tries the messages, then the
 * popups, and at last takes the word as the mood of an image popup. The first two tell by their
 * result whether the search goes on. Prices, counts and times are samples written here, not read
 * from a player.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa;

/// <summary>A button that opens a message or a small popup with words from the game, so that it can be tried alone.</summary>
public sealed class DialogueOpener : Component
{
    [Authored] private string _dialogue = null!;

    protected override void OnCreated() => Object.Need<Button>().Clicked += () =>
    {
        // Data that is already loaded is kept, so later taps skip this. The texts are prepared
        // before the master data.
        if (!MasterData.AllDataLoaded())
        {
            Localizator.PreInit();
            MasterData.Initialize();
        }
        UIManager.GenerateManager();
        // "Sad" is known to neither switch, so both return false and the image popup gets the
        // connection failure text with "Sad" as its image type.
        if (!OpenMessage() && !OpenPopup()) Show<ImagePopup>("dscription", MessageOf(_dialogue), "imageType", _dialogue);
    };

    /// <summary>
    /// The options are pairs of a name and its value. False means an unknown word, but also a
    /// dialogue that `Show` did not find to exist afterwards.
    /// </summary>
    private bool OpenMessage() => _dialogue switch
    {
        "Question" => Show<BaseDialogue>("dscription", "#ui_game_close", "useCaution", true),
        "Message" => Show<MessageDialogue>(
            "title", "#ui_event_msg_endtitle", "dscription", "#ui_event_msg_end", "hideXButton", false),
        "Download" => Show<ResourceConfirmDialogue>(
            "title", "#ui_loading_msg_resourcetitle", "dscription", "#ui_loading_msg_newresource1", "resourceSize", 1536.2,
            "bottomText", "#ui_loading_msg_newresource2"),
        "Space" => Show<SpaceWarningDialogue>(
            "title", "#ui_loading_msg_notice", "dscription", "#ui_loading_msg_shortage", "resourceSize", 1536.2),
        "Guest" => Show<WarningDialogue>("dscription", "#ui_login_guest_desc", "bottomText", "#ui_login_guest_desc2", "isContinue", true),
        "Ban" => Show<WarningDialogue>(
            "dscription", "#notice_ban_temporary", "bottomText", "2026-07-01 09:00 - 2026-07-08 09:00", "hideOkButton", false,
            "useCaution", true),
        "Account" => Show<MigrationDialogue>(
            "reward", "ruby", "rewardCount", 30, "dscription", "#ui_friends_guest_msg2", "hideOkButton", false),
        "Towns" => Show<DataMigrationDialogue>(
            "deviceStageNo", 128, "deviceCoin", 1_234_567L, "deviceRuby", 9_999L, "accountStageNo", 24, "accountCoin", 2450,
            "accountRuby", 180, "isVessaAccount", true),
        _ => false,
    };

    /// <summary>
    /// True means that the word was known; unlike in `OpenMessage`, whether a window exists is not
    /// asked.
    /// </summary>
    private bool OpenPopup()
    {
        switch (_dialogue)
        {
            case "Price":
                Dialogue.Show<CheckPurchaseDialogue>(null, null, null)!.Init(SellType.coin, 12_500, null, null, "", "#item_time_accept3");
                return true;
            case "Offer":
                var offer = UIManager.ShowUI<SalesDialogue>()!;
                // The numbers fit together: 20 instead of 30 is a third less, hence the rate of
                // 33.
                var product = new PBIngameProductInfo { SellType = PBSellType.SellRuby, Price = 30, SalePrice = 20, SaleRate = 33 };
                offer.SetData("#ui_event_wenri_end1", product, null);
                offer.ActiveSaleTag();
                return true;
            case "Sent":
                UIManager.ShowUI<HomeUIMessage>()!.SetText("#warning_invite_friends_sent");
                return true;
            case "Received":
                UIManager.ShowUI<HomeUIMessage>()!.SetReward(new HomeUIMessage.RewardMessageInfo
                {
                    ChurrosItemData = MasterData.GetItem("churros"),
                    ChurrosCount = 1200,
                    CoinItemData = MasterData.GetItem("coin"),
                    CoinCount = 150_000,
                    RubyItemData = MasterData.GetItem("ruby"),
                    RubyCount = 150_000,
                });
                return true;
            case "Item":
                UIManager.ShowUI<HomeNewItemPopup>()!.SetItem("package_grand_comeback", 3);
                return true;
            case "Time":
                var time = UIManager.ShowUI<HomeReceiveTimeItemPopup>()!;
                time.SetTimeItemId(RewardChecker.CHURROS_TIME, 30, null);
                // The time is a fixed text put into the localized sentence, so it doesn't count
                // down.
                time.SetDesc(Localizator.ToLocalString("#item_time_accept2", "23:59:59"));
                return true;
            case "Goods":
                UIManager.ShowUI<GetGoodsPopup>()!.SetData(ItemType.COIN, 1500);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Names and values must alternate, as `Dialogue.Table` takes them in one flat row. The two
    /// nulls leave out the remaining arguments of `Dialogue.Show`.
    /// </summary>
    private static bool Show<T>(params object?[] options) where T : BaseDialogue =>
        Dialogue.Show<T>(Dialogue.Table(options), null, null).Exists();

    /// <summary>
    /// A word that matches nothing anywhere ends here too, so a misspelt one shows the purchase
    /// failure text.
    /// </summary>
    private static string MessageOf(string mood) => mood switch
    {
        "Sad" => PBExtension.ConnectFail,
        "Happy" => "#ui_salespopup_msg_success",
        "Try" => "#ui_challenge_msg_allclear",
        "NoCash" => "#warning_ruby_lack",
        _ => "#warning_shop_buy_fail2",
    };
}
