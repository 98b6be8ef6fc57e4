namespace Zorpa;

/// <summary>Where a screen shows a visitor. Whoever stood there before goes back to the others.</summary>
public sealed class CharacterHolder : Component
{
    /// <summary>Null while nobody stands there.</summary>
    public CharacterBody? Character { get; private set; }

    /// <summary>Who plays the running stage, or else whom the player takes into the next one.</summary>
    public void ShowPlaying() => Show(Game.HasInstance() ? Game.Character.GetId() : CharacterManager.InGameCharacterId);

    public void Show(string id)
    {
        Clear();
        Character = CharacterManager.InstantiateCharacter(id);
        Character?.SetParentUiHolder(Object, isCentred: false);
        Character?.InitUi();
    }

    public void Clear()
    {
        if (Character.Exists()) CharacterManager.CollectCharacter(Character);
        Character = null;
    }

    public void Play(string animation) => Character?.PlayAnimation(animation);

    /// <summary>For what would otherwise be seen behind or in front of another screen.</summary>
    public void SetSeen(bool isSeen) => Character?.Object.IsActive = isSeen;
}
