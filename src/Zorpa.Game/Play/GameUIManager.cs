namespace Zorpa;

/// <summary>What is shown around the board.</summary>
[Later("the stage's display")]
public class GameUIManager : Component
{
    public void RenewRainbowAndMission() { }
}
