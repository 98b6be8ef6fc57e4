/*
 * Holds one decoration for sale: its spot, price, hearts and place in the order. Parse copies the
 * plain columns and then has the message keys set, from which Name and Description are translated
 * when read. Validate checks the link to the spot separately, because it needs another table.
 */
namespace Zorpa;

public sealed class DecoData : BaseData<DecoToken>
{
    public string Id { get; private set; } = "";
    /// <summary>The main stage from which it can be bought.</summary>
    public int Stage_No { get; private set; }
    public string Spot_Id { get; private set; } = "";
    public SellType SellType { get; private set; }
    public int SellPrice { get; private set; }
    public int Heart { get; private set; }
    /// <summary>1 shows the mark of an event.</summary>
    public int Tag { get; private set; }
    public int Order { get; private set; }

    public string Name => Localizator.ToLocalString(_name);
    public string Description => Localizator.ToLocalString(_description);

    /// <summary>
    /// Parse doesn't assign this or _description itself; SetMessageKeys is left to fill them by
    /// their MessageKey attributes.
    /// </summary>
    [MessageKey("name")] private string _name { get; set; } = "";
    [MessageKey("desc")] private string _description { get; set; } = "";

    protected override string Key => Id;

    public override void Parse(DecoToken token)
    {
        Id = token.deco_id ?? "";
        Stage_No = token.stage_no_min;
        Spot_Id = token.spot_id ?? "";
        // The SellType members are lower case, but the table may write them in any case.
        SellType = ToEnum<SellType>(token.sell_type, ignoreCase: true);
        SellPrice = token.sell_price;
        Heart = token.mission_heart;
        Tag = token.tag;
        Order = token.order;
        SetMessageKeys();
    }

    /// <summary>
    /// Must run after the spots are loaded; ValidateTable therefore fills all tables before it
    /// checks any links.
    /// </summary>
    public override void Validate() => CheckSpot(Spot_Id);
}
