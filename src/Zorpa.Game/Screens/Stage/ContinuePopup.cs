namespace Zorpa;

/// <summary>Offers to play on when no balls are left.</summary>
[Bundleable("Ingame_P_Continue")]
[Later("the offer")]
public class ContinuePopup : BasePopup
{
    public void HideCharacter() { }

    public void ShowCharacter() { }
}
