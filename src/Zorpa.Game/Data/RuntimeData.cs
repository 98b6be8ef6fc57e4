namespace Zorpa;

/// <summary>How the town's spots stand. It lasts as long as its player.</summary>
public sealed class RuntimeData
{
    public List<SpotActorData> SpotActorDatas { get; } = [];

    public SpotActor.State GetSpotState(string spotId) => Find(spotId)?.State ?? SpotActor.State.None;

    public void UpdateSpotActorData(string spotId, SpotActor.State state)
    {
        if (Find(spotId) is { } spot) spot.State = state;
        else SpotActorDatas.Add(new SpotActorData { Id = spotId, State = state });
    }

    private SpotActorData? Find(string spotId) => SpotActorDatas.Find(spot => spot.Id == spotId);

    public sealed class SpotActorData
    {
        public string Id { get; init; } = "";
        public SpotActor.State State { get; set; }
    }
}
