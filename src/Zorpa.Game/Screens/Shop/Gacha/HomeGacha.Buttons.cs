/*
 * Handles the two ways to pay for the gacha in sight and the button for its description. The
 * products are looked up from CurrentGacha each time, so they follow the page without being
 * stored. Invalidate brings buttons and prices in line with that page, and has to run whenever the
 * page or the data changes.
 */
namespace Zorpa;

// What a call costs, and what can come of it.
public sealed partial class HomeGacha
{
    [Authored] private Button _sellType1 = null!;
    [Authored] private Button _sellType2 = null!;
    [Authored] private Image _sellTypeImg1 = null!;
    [Authored] private Image _sellTypeImg2 = null!;
    [Authored] private Text _sellPriceTxt1 = null!;
    [Authored] private Text _sellPriceTxt2 = null!;
    [Authored] private Button _desc = null!;

    private ShopData? GachaShopData1 => MasterData.GetShopItem(CurrentGacha?.BillingId1 ?? "");

    private ShopData? GachaShopData2 => MasterData.GetShopItem(CurrentGacha?.BillingId2 ?? "");

    public void OnClickSellType1() => Call(GachaShopData1);

    public void OnClickSellType2() => Call(GachaShopData2);

    /// <summary>Who can come, and how likely.</summary>
    public void OnClickDesc()
    {
        // The gate is checked before the sound, so a touch that is refused stays silent.
        if (!Home.EnableGlobalAction || CurrentGacha is not { } gacha) return;
        SoundManager.PlayButtonGlobalDefault();
        UIManager.ShowUI<HomeGachaDesc>()?.SetData(gacha.GachaNo);
    }

    private void InitButtons()
    {
        _sellType1.Clicked += OnClickSellType1;
        _sellType2.Clicked += OnClickSellType2;
        _desc.Clicked += OnClickDesc;
    }

    private void Call(ShopData? product)
    {
        // Nothing is bought while global actions are off, while CheckHomeButton says yes, or when
        // the page has no such product.
        if (!Home.EnableGlobalAction || UIManager.CheckHomeButton() || product is null) return;
        SoundManager.PlayButtonGlobalDefault();
        // The call goes by the number of the event, whereas the description above goes by GachaNo.
        CharacterManager.GachaCharacter(CurrentGacha!.EventMaster.EventNo, product.Id, null);
    }

    /// <summary>
    /// OnShow calls it after the pages are built, and OnFocused after a page has come to rest.
    /// </summary>
    private void Invalidate()
    {
        Invalidate_Pages();
        _desc.Object.IsActive = CurrentGacha is not null;
        ShowPrice(_sellType1, _sellTypeImg1, _sellPriceTxt1, GachaShopData1);
        ShowPrice(_sellType2, _sellTypeImg2, _sellPriceTxt2, GachaShopData2);
    }

    /// <summary>What isn't sold any more has no button.</summary>
    private static void ShowPrice(Button button, Image currency, Text price, ShopData? product)
    {
        button.Object.IsActive = product is not null;
        if (product is not null) ThumbnailHelper.UpdateSellTypeSprite(currency, price, product.SellType, product.SellPrice);
    }
}
