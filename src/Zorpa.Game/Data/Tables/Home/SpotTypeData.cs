/*
 * Describes one kind of spot by its resource and order; SpotData refers to it by id, and Parse
 * fills it.
 */
namespace Zorpa;

public sealed class SpotTypeData : BaseData<SpotTypeToken>
{
    public string Id { get; private set; } = "";
    public string ResourceId { get; private set; } = "";
    public int Order { get; private set; }

    protected override string Key => Id;

    public override void Parse(SpotTypeToken token)
    {
        // The id comes from the spot_type column, the same name that spots use for their
        // reference.
        Id = token.spot_type ?? "";
        ResourceId = token.resource_id ?? "";
        Order = token.order;
    }
}
