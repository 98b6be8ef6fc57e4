namespace Zorpa;

/// <summary>What happens one after the other when the player comes home.</summary>
[Later("the sequence")]
public static class HomeToDo
{
    public static bool IsBusy => false;
}
