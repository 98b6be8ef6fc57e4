namespace Zorpa;

/// <summary>The visitors who live in the town.</summary>
[Later("who lives there")]
public sealed partial class HomeCharacterManager : SingletonSceneObject<HomeCharacterManager>
{
    private readonly List<HomeCharacter> _homeCharacters = [];

    /// <summary>Degrees by which they lean back.</summary>
    [Authored] public float CharacterRotationX { get; private set; } = -35;

    /// <summary>Seconds that their words stay.</summary>
    [Authored] public float CharacterInteractionTime { get; private set; } = 3;

    /// <summary>How often something comes to the mind of who strolls: 1 is always.</summary>
    [Authored] public float MoveInteractionRate { get; private set; } = 0.5f;

    /// <summary>So many may talk before others keep what comes to their mind.</summary>
    [Authored] public int MaxSpeechBalloonCount { get; private set; } = 4;

    /// <summary>How fast the town comes along when somebody is carried to the edge of the screen.</summary>
    [Authored] public float CharacterSideDragSpeed { get; private set; } = 0.5f;

    public IReadOnlyList<HomeCharacter> GetAllHomeCharacters() => _homeCharacters;

    /// <summary>A body begins to live in the town.</summary>
    public HomeCharacter PlaceHomeCharacter(CharacterBody model)
    {
        model.InitHome();
        var character = model.Object.Get<HomeCharacter>() ?? model.Object.Add<HomeCharacter>();
        character.Init();
        _homeCharacters.Add(character);
        return character;
    }

    public HomeCharacter? GetHomeCharacter(string id) => _homeCharacters.Find(character => character.CharacterId == id);

    /// <summary>Those of a group whom that one hasn't met yet.</summary>
    public List<HomeCharacter> GetHomeCharactersFromGroupId(string fromId, string toGroupId) => [];

    /// <summary>How many are talking.</summary>
    public int GetActiveSpeechBalloonCount() => _homeCharacters.Count(character => character.IsActiveSpeechBalloon);

    /// <summary>The town stands: they can look for their places.</summary>
    public void OnInit() { }

    /// <summary>The player sees the town.</summary>
    public void OnLoadHomeScene() { }

    public void OnLoadHomeFromPreview() { }

    public void ShowAllHomeCharacters() { }

    public void HideAllHomeCharacters() { }

    public void HideCharacterExcept(params string[] charIds) { }

    public void ShowCharacterExcept(params string[] charIds) { }

    /// <summary>They come back somewhere else.</summary>
    public void ReplaceCharacterExcept(params string[] charIds) { }

    /// <param name="targets">Who could keep somebody company who hangs above them; nobody when it is over.</param>
    public void OnDragCharMission(IReadOnlyCollection<HomeCharacter> targets)
    {
        foreach (var character in _homeCharacters)
        {
            if (targets.Contains(character)) character.OnDragEnterCharMission();
            else character.OnDragExitCharMission();
        }
    }

    public void LockBalloon() { }

    public void UnlockBalloon() { }

    /// <summary>Something new stands in their way.</summary>
    public void OnDecoBuildCompleted(string decoId) { }

    /// <summary>Some of them come to cheer.</summary>
    public void OnSpotOpenCompleted(IReadOnlyList<CongratulateSpot> spots) { }

    public void HighlightOff() { }

    public void HighlightEnd() { }

    /// <summary>Nobody there asks for anything any more.</summary>
    public void RemoveAllMissions() { }
}
