namespace Zorpa;

/// <summary>The visitors who live in the town: one for every character that the player has.</summary>
public sealed partial class HomeCharacterManager : SingletonSceneObject<HomeCharacterManager>
{
    /// <summary>So long they speak of other things than of a photo that one of them has mentioned.</summary>
    private const float HintRest = 180;

    private readonly List<HomeCharacter> _homeCharacters = [];

    /// <summary>When somebody last spoke of a photo.</summary>
    private readonly Dictionary<string, double> _hintTimes = [];

    private List<NavObstacleHelper> _homeObstacles = [];
    private List<CongratulateSpot> _congratulateSpotList = [];

    /// <summary>Degrees by which they lean back.</summary>
    [Authored] public float CharacterRotationX { get; private set; } = -35;

    /// <summary>How often something comes to the mind of one who has walked somewhere.</summary>
    [Authored] public float MoveInteractionRate { get; private set; } = 0.5f;

    /// <summary>While so many talk, nothing comes to anybody's mind.</summary>
    [Authored] public int MaxSpeechBalloonCount { get; private set; } = 4;

    /// <summary>Seconds that their words stay.</summary>
    [Authored] public float CharacterInteractionTime { get; private set; } = 3;

    /// <summary>How fast the town goes by while somebody is dragged along the edge of the screen.</summary>
    [Authored] public float CharacterSideDragSpeed { get; private set; } = 0.2f;

    /// <summary>Where visitors can cheer by now.</summary>
    public IEnumerable<CongratulateSpot> ActiveCongratulateSpots => _congratulateSpotList.Where(spot => spot.Object.IsActiveInTree);

    public IReadOnlyList<HomeCharacter> GetAllHomeCharacters() => _homeCharacters;

    public HomeCharacter? GetHomeCharacter(string id) => _homeCharacters.Find(character => character.CharacterId == id);

    public bool ExistHomeCharacter(string id) => GetHomeCharacter(id).Exists();

    /// <summary>Those of a group whom that one hasn't met yet.</summary>
    public List<HomeCharacter> GetHomeCharactersFromGroupId(string fromId, string toGroupId) => _homeCharacters.FindAll(
        character => character.CharacterGroupId == toGroupId && !EventManager.ExistUserMissionChar(fromId, character.CharacterId));

    /// <summary>How many are talking.</summary>
    public int GetActiveSpeechBalloonCount() => _homeCharacters.Count(character => character.IsActiveSpeechBalloon);

    /// <summary>A photo that the player lacks, for somebody to speak of. Null when all were mentioned lately.</summary>
    public string? TakePhotoHint()
    {
        var now = Host.Clock.GameTime;
        var photos = HomeCharacter.GetHintPhotosIds().FindAll(id => now >= _hintTimes.GetValueOrDefault(id, double.NegativeInfinity) + HintRest);
        if (photos.Count == 0) return null;
        var photo = photos.GetRandomItem();
        _hintTimes[photo] = now;
        return photo;
    }

    public List<CongratulateSpot> GetCongratulateSpotsOf(string spotId) =>
        HomeTownManager.GetActor(spotId)?.Object.FindAll<CongratulateSpot>() ?? [];

    public bool ExistCongratulateSpotOf(string decoId) => GetCongratulateSpotsOf(decoId).Count > 0;

    /// <summary>The town stands: they look for their places, and wait there until the player sees it.</summary>
    public void OnInit()
    {
        _homeObstacles = Object.FindAll<NavObstacleHelper>();
        RenewNavigation();
        RenewPoint();
        RenewHomeCharacters();
        HideAllHomeCharacters();
        foreach (var character in _homeCharacters) character.CheckAndStartMission();
        FocusToMissionCharacter();
    }

    /// <summary>The player sees the town.</summary>
    public void OnLoadHomeScene() => ShowAllHomeCharacters();

    public void OnLoadHomeFromPreview()
    {
        ReplaceHomeCharacters();
        foreach (var character in _homeCharacters) character.ShowMissionEmotion();
    }

    public void OnBuyNewCharacter() => RenewHomeCharacters();

    /// <summary>Something new stands in their way.</summary>
    public void OnDecoBuildCompleted(string decoId)
    {
        RenewNavigation();
        RenewPoint();
        ShowAllHomeCharacters();
        if (!SuddenlyTutorialManager.IsBusy) ReplaceHomeCharacters();
    }

    /// <summary>Some visitors come to cheer.</summary>
    public void OnSpotOpenCompleted(IReadOnlyList<CongratulateSpot> spots)
    {
        RenewNavigation();
        foreach (var (character, spot) in InRandomOrder(_homeCharacters).Zip(spots))
        {
            character.Show();
            spot.Place(character);
        }
    }

    /// <summary>A body begins to live in the town.</summary>
    public HomeCharacter PlaceHomeCharacter(CharacterBody model)
    {
        model.InitHome();
        var character = model.Object.Get<HomeCharacter>() ?? model.Object.Add<HomeCharacter>();
        character.Init();
        _homeCharacters.Add(character);
        return character;
    }

    private static IEnumerable<HomeCharacter> InRandomOrder(IEnumerable<HomeCharacter> characters) =>
        characters.OrderBy(_ => Host.Current.Random.Next()).ToList();

    private void RenewNavigation()
    {
        foreach (var obstacle in _homeObstacles) obstacle.Renew();
        PolyNav2D.Instance.GenerateMap();
    }

    private void RenewPoint() => _congratulateSpotList = Home.Instance.Object.FindAll<CongratulateSpot>(withInactive: true);

    private void RenewHomeCharacters()
    {
        foreach (var character in _homeCharacters) character.Collect();
        _homeCharacters.Clear();
        foreach (var character in CharacterManager.AllHaveCharacters)
        {
            if (ExistHomeCharacter(character.Id) || CharacterManager.InstantiateCharacter(character.Id) is not { } model) continue;
            PlaceHomeCharacter(model).SetRandomPosition();
        }
    }

    /// <summary>The player comes home to somebody who has a wish.</summary>
    private void FocusToMissionCharacter()
    {
        if (InRandomOrder(_homeCharacters.Where(character => character.HasMission)).FirstOrDefault() is { } character)
            Home.Camera?.FocusToActor(character);
    }
}
