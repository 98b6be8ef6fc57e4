/*
 * Puts an item and a billing id into a stage's slot.
 */
namespace Zorpa;

public sealed class StageSlotToken : BaseToken
{
    public string? stage_type;
    public string? slot_type;
    public string? item_id;
    public string? billing_id;
    public int order;
}
