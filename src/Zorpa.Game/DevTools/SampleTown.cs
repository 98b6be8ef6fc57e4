using PB.Enum;

namespace Zorpa;

/// <summary>The town of a player who has won some stages, without a server.</summary>
public static class SampleTown
{
    public const int UsualStages = 11;

    private const int StagesForVisitor = 5;

    /// <summary>With the visitors whom such a player has.</summary>
    public static void OpenWithVisitors(Host host, int wonStages)
    {
        SampleGame.Begin();
        foreach (var visitor in MasterData.GetAllCharacters().Where(visitor => visitor.Grade == 0).Take(1 + wonStages / StagesForVisitor))
            CharacterManager.AddCharacter(visitor.Id, 1);
        Open(host, wonStages);
        Home.Characters!.OnLoadHomeScene();
    }

    /// <param name="decos">What the player has placed, besides the landmarks.</param>
    public static void Open(Host host, int wonStages = UsualStages, params string[] decos)
    {
        SampleGame.Begin();
        var player = AppDirector.Player!;
        foreach (var landmark in MasterData.GetSpots(SpotData.Landmark).SelectMany(spot => MasterData.GetDecos(spot.Id)))
            player.Inventory.AddDeco(landmark.Id, status: true, closed: false);
        foreach (var deco in decos) player.Inventory.AddDeco(deco, status: true, closed: false);
        // Nobody is asked what there is to see.
        EventManager.EventInfo ??= new PB.Content.PBContentResponse();
        ComeHome(host, wonStages);
    }

    /// <summary>The same player comes back, and has won so many stages by now.</summary>
    /// <param name="justWon">The stage from which; 0 for none.</param>
    public static void ComeHome(Host host, int wonStages, int justWon = 0, PBStageType type = PBStageType.Main)
    {
        Win(host, wonStages, justWon, type);
        var loading = host.Scenes.Load(Scene.HOME_SCENE);
        host.StepUntil(() => loading.IsDone);
        Home.Instance.Build();
        // Screens follow the camera at the end of a step.
        host.Step();
    }

    /// <summary>The player has come so far.</summary>
    /// <param name="justWon">The stage from which; 0 for none.</param>
    public static void Win(Host host, int wonStages, int justWon = 0, PBStageType type = PBStageType.Main)
    {
        var (player, played) = (AppDirector.Player!, host.Service<PlayedStage>());
        (played.PreviousNo, played.PreviousType) = (justWon, type);
        (player.MaxStageNo, player.NextMainStageNo) = (wonStages, wonStages + 1);
    }
}
