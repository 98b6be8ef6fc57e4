/*
 * Holds one item slot of a stage type, offered before or during a stage. MasterData filters these
 * rows by stage type and slot type and sorts them by Order.
 */
using PB.Enum;

namespace Zorpa;

public sealed class StageSlotData : BaseData<StageSlotToken>
{
    public PBStageType StageType { get; private set; }
    public StageSlotType SlotType { get; private set; }
    /// <summary>An item, or within a stage also a billing id.</summary>
    public string ItemId { get; private set; } = "";
    public string BillingId { get; private set; } = "";
    public int Order { get; private set; }

    /// <summary>
    /// The slot type is no part of the key: the same item under OUT and IN of one stage type gives
    /// the same key twice.
    /// </summary>
    protected override string Key => StageType + ItemId;
    protected override bool IsValidCheck => false;

    public override void Parse(StageSlotToken token)
    {
        StageType = StageTypes.Parse(token.stage_type);
        SlotType = EnumHelper.ParseEnum<StageSlotType>(token.slot_type, true);
        ItemId = token.item_id ?? "";
        BillingId = token.billing_id ?? "";
        Order = token.order;
    }
}
