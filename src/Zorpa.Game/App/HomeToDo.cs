namespace Zorpa;

/// <summary>What happens one after the other when the player comes home.</summary>
[Later("the sequence")]
public static class HomeToDo
{
    public static bool IsBusy => false;

    /// <param name="isSpotCinematic">Whether the town's little scenes play, too.</param>
    public static void Start(bool isSpotCinematic) { }
}
