namespace Zorpa;

/// <summary>All visitors whom the player has.</summary>
[Bundleable("Home_Character")]
[Later("the list")]
public class HomeCharacterList : BaseUI
{
    public enum CharacterSort { GRADE, LEVEL }

    /// <summary>Chooses the visitor who plays.</summary>
    public void OnHomeLoaded() { }

    /// <summary>Turns to that one.</summary>
    public void FocusInGameCharacter() { }
}
