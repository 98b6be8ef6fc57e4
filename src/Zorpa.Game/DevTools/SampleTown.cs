namespace Zorpa;

/// <summary>The town of a player who has won some stages, without a server.</summary>
public static class SampleTown
{
    public const int UsualStages = 11;

    /// <param name="decos">What the player has placed, besides the landmarks.</param>
    public static void Open(Host host, int wonStages = UsualStages, params string[] decos)
    {
        SampleGame.Begin();
        var player = AppDirector.Player!;
        (player.MaxStageNo, player.NextMainStageNo) = (wonStages, wonStages + 1);
        foreach (var landmark in MasterData.GetSpots(SpotData.Landmark).SelectMany(spot => MasterData.GetDecos(spot.Id)))
            player.Inventory.AddDeco(landmark.Id, status: true, closed: false);
        foreach (var deco in decos) player.Inventory.AddDeco(deco, status: true, closed: false);
        // Nobody is asked what there is to see.
        EventManager.EventInfo ??= new PB.Content.PBContentResponse();
        var loading = host.Scenes.Load(Scene.HOME_SCENE);
        host.StepUntil(() => loading.IsDone);
        Home.Instance.Build();
    }
}
