namespace Zorpa;

/// <summary>The bread that Gavri's oven holds after a win.</summary>
[Bundleable("Ingame_GavriOven_Reward")]
[Later("the bread")]
public class InGameGavriOvenReward : BaseUI
{
    /// <summary>Calls when the player has seen it.</summary>
    public void Show(Action callback) => OnCloseUICallback = callback;
}
