namespace Zorpa;

/// <summary>The camera over the board.</summary>
[Later("its place and size by screen")]
public class IngameCamera : Component
{
    /// <summary>Its height in the world.</summary>
    public static float GetCameraPos() => 0;
}
