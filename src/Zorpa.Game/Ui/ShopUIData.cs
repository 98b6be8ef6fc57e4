namespace Zorpa;

public sealed class ShopUIData : UIData
{
    /// <summary>The tab that was open.</summary>
    public string ShopType { get; set; } = "";
}
