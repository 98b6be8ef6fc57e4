namespace Zorpa;

/// <summary>How far the next rainbow is.</summary>
[Later("the gauge")]
public class RainbowBombGauge : BaseSceneObject
{
    public void UpdateUI() { }

    public void PlayFullEffect() { }
}
