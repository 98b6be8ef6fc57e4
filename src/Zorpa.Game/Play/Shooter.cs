namespace Zorpa;

[Later("shooting")]
public class Shooter : BaseActor
{
    /// <summary>The colour that is shot next.</summary>
    public virtual BubbleID? ShootBubbleId => null;

    /// <summary>The colour after it.</summary>
    public virtual BubbleID? NextBubbleId => null;

    /// <summary>A tutorial lets touches through to the board.</summary>
    public bool IsItemTutorial { get; set; }

    public virtual bool IsNextBubbleExist() => false;

    /// <summary>Ends the highlight that a tutorial gave the shooter.</summary>
    public void RestoreCharacterTutorial() { }
}
