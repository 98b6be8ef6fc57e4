namespace Zorpa;

/// <summary>The camera over the board.</summary>
[Later("its place and size by screen")]
public class IngameCamera : Component
{
    /// <summary>Its height in the world.</summary>
    public static float GetCameraPos() => 0;

    /// <summary>How high in the world the safe part of the screen begins.</summary>
    /// <param name="withCamera">Counted from the camera's own height.</param>
    public static float GetPosOffset(bool withCamera) => 0;
}
