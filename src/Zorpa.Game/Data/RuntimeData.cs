namespace Zorpa;

/// <summary>How the town's spots stand. It lasts as long as its player.</summary>
public sealed class RuntimeData
{
    public List<SpotActorData> SpotActorDatas { get; } = [];

    public SpotActor.State GetSpotState(string spotId) => Find(spotId)?.State ?? SpotActor.State.None;

    public void UpdateSpotActorData(string spotId, SpotActor.State state) => FindOrAdd(spotId).State = state;

    /// <summary>Whether the town has shown what a won stage did to the spot.</summary>
    public bool HasShown(string spotId, int stageNo) => Find(spotId)?.ShownStageNo == stageNo;

    public void SetShown(string spotId, int stageNo) => FindOrAdd(spotId).ShownStageNo = stageNo;

    private SpotActorData? Find(string spotId) => SpotActorDatas.Find(spot => spot.Id == spotId);

    private SpotActorData FindOrAdd(string spotId)
    {
        if (Find(spotId) is { } known) return known;
        var spot = new SpotActorData { Id = spotId };
        SpotActorDatas.Add(spot);
        return spot;
    }

    public sealed class SpotActorData
    {
        public string Id { get; init; } = "";
        public SpotActor.State State { get; set; }

        /// <summary>The last won stage whose film it has played.</summary>
        public int ShownStageNo { get; set; }
    }
}
