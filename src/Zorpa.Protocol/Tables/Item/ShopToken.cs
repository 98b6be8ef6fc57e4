/*
 * Describes an offer: item, count and bonus, price and rate, and a product id for each of two
 * stores.
 */
namespace Zorpa;

public sealed class ShopToken : BaseToken
{
    public string? billing_id;
    public string? type;
    public string? item_id;
    public int count;
    public int bonus_count;
    public string? sell_type;
    public int sell_price;
    public int sell_rate;
    public string? product_aos;
    public string? product_ios;
    public int tier;
}
