/*
 * Adds a price and a confirm text to the plain message. Its Init is an overload and not an
 * override, so Dialogue.Show still runs the inherited one, and the buttons answer to the callbacks
 * given there.
 */
namespace Zorpa;

/// <summary>Tells a price before something is bought.</summary>
public sealed partial class CheckPurchaseDialogue : BaseDialogue
{
    private const string PriceFormat = "{0:##,###}";

    [Authored] private SceneObject? _coinCurrencyImage;
    [Authored] private SceneObject? _rubyCurrencyImage;
    [Authored] private Text? _currencyText;
    [Authored] private Text? _confirmText;

    /// <summary>Fills in the price alone.</summary>
    public void Init(
        SellType sellType, int price, Action? okCallback, Action? cancelCallback, string description, string confirmKey)
    {
        var (isCoin, isRuby) = (sellType == SellType.coin, sellType == SellType.ruby);
        _coinCurrencyImage?.IsActive = isCoin;
        _rubyCurrencyImage?.IsActive = isRuby;
        // Coins and rubies share the grouped number format; any other type hides both pictures and
        // needs its currency within the text.
        _currencyText?.Value = isCoin || isRuby ? StringHelper.Format(PriceFormat, price) : Localizator.ToLocalCurrency(price);
        _confirmText?.Value = Localizator.ToLocalString(confirmKey);
    }
}
