namespace Zorpa;

/// <summary>Where the player makes the town beautiful.</summary>
[Bundleable("Home_Deco_EditList")]
public sealed class HomeDecoEdit : BasePopup
{
    /// <param name="spotId">Empty for no place yet.</param>
    /// <param name="decoId">Empty for none yet.</param>
    public void SetSpotType(string spotType, string spotId, string decoId) { }
}
