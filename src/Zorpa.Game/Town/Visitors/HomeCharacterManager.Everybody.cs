namespace Zorpa;

// What is said to all of them, or to all but some.
public sealed partial class HomeCharacterManager
{
    public void ShowAllHomeCharacters() => ShowCharacterExcept();

    public void HideAllHomeCharacters() => HideCharacterExcept();

    public void ShowCharacterExcept(params string[] charIds)
    {
        foreach (var character in Except(charIds)) character.Show();
    }

    public void HideCharacterExcept(params string[] charIds)
    {
        foreach (var character in Except(charIds)) character.Hide();
    }

    /// <summary>They come back somewhere else.</summary>
    public void ReplaceCharacterExcept(params string[] charIds)
    {
        foreach (var character in Except(charIds))
        {
            character.Show();
            character.SetRandomPosition();
        }
    }

    public void LockBalloon()
    {
        foreach (var character in _homeCharacters) character.LockBalloon();
    }

    public void UnlockBalloon()
    {
        foreach (var character in _homeCharacters) character.UnlockBalloon();
    }

    public void HighlightOff()
    {
        foreach (var character in _homeCharacters) character.HighlightOff();
    }

    public void HighlightEnd()
    {
        foreach (var character in _homeCharacters) character.HighlightEnd();
    }

    /// <summary>Nobody there asks for anything any more.</summary>
    public void RemoveAllMissions()
    {
        foreach (var character in _homeCharacters) character.EndMission();
    }

    /// <param name="targets">Who could keep the one company that hangs from a finger; nobody when it is let go.</param>
    public void OnDragCharMission(IReadOnlyCollection<HomeCharacter> targets)
    {
        foreach (var character in _homeCharacters)
        {
            if (targets.Contains(character)) character.OnDragEnterCharMission();
            else character.OnDragExitCharMission();
        }
    }

    private void ReplaceHomeCharacters()
    {
        foreach (var character in _homeCharacters)
        {
            character.StopFsm();
            character.SetRandomPosition();
        }
    }

    private IEnumerable<HomeCharacter> Except(string[] charIds) =>
        _homeCharacters.Where(character => !charIds.Contains(character.CharacterId));
}
