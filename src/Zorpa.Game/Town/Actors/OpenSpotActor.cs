namespace Zorpa;

/// <summary>The sign of a free place. Who holds it chooses what will stand there.</summary>
public sealed class OpenSpotActor : MyTownActor
{
    public void ShowBalloon() { }

    public void HideBalloon() { }
}
