namespace Zorpa;

/// <summary>A visitor who lives in the town.</summary>
[Later("who lives there")]
public class HomeCharacter : MyTownActor, IHighlight
{
    /// <summary>While somebody in the town tells of a mission.</summary>
    public static bool IsMissionBusy => false;

    public void HighlightOn(string targetId) { }

    public void HighlightOff() { }

    public void HighlightEnd() { }
}
