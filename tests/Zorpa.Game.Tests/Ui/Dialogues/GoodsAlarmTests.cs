/*
 * Checks that a player with 300 coins is told what is missing for a price, and that the message
 * about rubies leads to the shop and back to the popup that was open before.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class GoodsAlarmTests : ScreenTest
{
    public GoodsAlarmTests()
    {
        UIManager.OnLoadIntro();
        AppDirector.Player = new Player();
        AppDirector.Player.Wallet.SetCoin(300, 0);
    }

    /// <summary>
    /// 300 of 300 coins are enough and 301 aren't. For SellChurros and SellCash nothing is refused,
    /// whatever the player owns.
    /// </summary>
    [Theory]
    [InlineData(PBSellType.SellCoin, 300, null)]
    [InlineData(PBSellType.SellCoin, 301, "#warning_coin_lack")]
    [InlineData(PBSellType.SellRuby, 1, "#warning_ruby_lack")]
    [InlineData(PBSellType.SellStar, 1, "#ui_deco_msg_starshortage")]
    [InlineData(PBSellType.SellChurros, 99, null)]
    [InlineData(PBSellType.SellCash, 99, null)]
    public void Who_can_t_pay_hears_what_is_missing(PBSellType type, int price, string? message)
    {
        Assert.Equal(message is null, GoodsAlarm.Check(type, price));
        // The lack may be told in an ImagePopup or in a plain message, so the second is read where
        // the first has nothing.
        Assert.Equal(message, Read<ImagePopup>() ?? Read<BaseDialogue>());
    }

    [Fact]
    public void The_way_leads_to_the_shop_and_back()
    {
        UIManager.PushState();
        UIManager.ShowUI<ContinuePopup>();
        GoodsAlarm.ShowLackPopup(SellType.ruby);
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Assert.Equal(("Dimmer Home_P_Shop", "home_topbar"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));
        // One step back is enough to leave the shop and find the popup as it was.
        UIManager.PopState();
        Assert.Equal("Dimmer Ingame_P_Continue", Open(UICanvasType.UI));
    }
}
