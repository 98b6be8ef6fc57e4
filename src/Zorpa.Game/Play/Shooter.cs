namespace Zorpa;

[Later("shooting")]
public class Shooter : BaseSceneObject
{
    /// <summary>Ends the highlight that a tutorial gave the shooter.</summary>
    public void RestoreCharacterTutorial() { }
}
