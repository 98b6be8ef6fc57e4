namespace Zorpa;

public sealed class ClearBonusCoinData : BaseData<ClearBonusCoinToken>
{
    /// <summary>The name of a bubble type in lower case, or "shooting_bubble" for a ball that was left.</summary>
    public string Type { get; private set; } = "";
    public int CoinCount { get; private set; }

    protected override string Key => Type;

    public override void Parse(ClearBonusCoinToken token)
    {
        Type = token.bubble_type ?? "";
        CoinCount = token.coin;
    }
}
