namespace Zorpa;

/// <summary>Takes part in the board like any bubble, but shows no animation.</summary>
public class PopTrigger : Bubble
{
    public override void PlayAnimation(string name) { }
}
