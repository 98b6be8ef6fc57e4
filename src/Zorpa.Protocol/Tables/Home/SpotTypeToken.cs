/*
 * Gives each type of spot a resource and an order.
 */
namespace Zorpa;

public sealed class SpotTypeToken : BaseToken
{
    public string? spot_type;
    public string? resource_id;
    public int order;
}
