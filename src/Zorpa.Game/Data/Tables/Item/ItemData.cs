/*
 * Holds one item with its type, resource and message keys. Parse stores the keys as they come, and
 * the texts are translated only when somebody reads them.
 */
namespace Zorpa;

public sealed class ItemData : BaseData<ItemToken>
{
    public string Id { get; private set; } = "";
    public ItemType Type { get; private set; }
    public ItemSubType SubType { get; private set; }
    public string ResourcesId { get; private set; } = "";
    /// <summary>
    /// A key for Localizator, not a text to show; use Name for that.
    /// </summary>
    public string _Name { get; private set; } = "";
    public string _Description { get; private set; } = "";

    public string Name => Localizator.ToLocalString(_Name);
    public string Description => Localizator.ToLocalString(_Description);

    protected override string Key => Id;

    public override void Parse(ItemToken token)
    {
        Id = token.item_id ?? "";
        // Unlike the sell types, this passes no ignoreCase, so the default of ToEnum decides
        // whether case matters.
        Type = ToEnum<ItemType>(token.item_type);
        SubType = ToEnum<ItemSubType>(token.item_subtype);
        ResourcesId = token.resource_id ?? "";
        _Name = token.name ?? "";
        _Description = token.desc ?? "";
    }
}
