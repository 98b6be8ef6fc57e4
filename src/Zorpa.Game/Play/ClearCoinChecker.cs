namespace Zorpa;

/// <summary>Counts the coins of the bonus after a win.</summary>
[Later("the counter")]
public class ClearCoinChecker : BaseSceneObject
{
    /// <summary>Where coins fly to.</summary>
    public SceneObject CoinDestination => Object;

    public void OffCoinText() { }
}
