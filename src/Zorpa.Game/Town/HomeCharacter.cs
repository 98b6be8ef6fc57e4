namespace Zorpa;

/// <summary>A visitor who lives in the town.</summary>
[Later("the town")]
public class HomeCharacter : Component
{
    /// <summary>While somebody in the town tells of a mission.</summary>
    public static bool IsMissionBusy => false;
}
