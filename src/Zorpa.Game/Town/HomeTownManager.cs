namespace Zorpa;

/// <summary>Runs the town and all that stands in it.</summary>
[Later("the town")]
public class HomeTownManager : Component
{
    /// <summary>While it moves the camera or tells a story.</summary>
    public bool IsBusy => false;
}
