using System.Numerics;

namespace Zorpa;

/// <summary>A visitor who lives in the town.</summary>
[Later("who lives there")]
public class HomeCharacter : MyTownActor, IHighlight
{
    /// <summary>While somebody in the town tells of a mission.</summary>
    public static bool IsMissionBusy => false;

    /// <summary>Leant back a little, so that they look at the player.</summary>
    public static Quaternion CharacterBaseRotation => Quaternion.Identity;

    /// <summary>Back onto ground of that map where one can walk.</summary>
    public void DragToMovable(PolyMapType map) { }

    /// <summary>Cheers at something new.</summary>
    public void OnSpotOpenCongratulate() { }

    public void HighlightOn(string targetId) { }

    public void HighlightOff() { }

    public void HighlightEnd() { }
}
