/*
 * Describes a decoration by its spot, price, hearts and order; missing numbers, the price too,
 * become 0.
 */
namespace Zorpa;

public sealed class DecoToken : BaseToken
{
    public string? deco_id;
    public int stage_no_min;
    public string? spot_id;
    public string? sell_type;
    public int sell_price;
    public int mission_heart;
    public int tag;
    public int order;
}
