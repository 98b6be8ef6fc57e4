namespace Zorpa;

/// <summary>Tells everybody that a whole zone is done.</summary>
[Bundleable("Home_DecoOpen")]
public sealed class HomeTownNotice : BaseUI
{
    public void SetZoneOpen() { }
}
