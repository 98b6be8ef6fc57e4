namespace Zorpa;

/// <summary>A place in the town where one decoration can stand.</summary>
public sealed class SpotActor : MyTownActor
{
    public enum State { None, Locked, Unlocked, DecoPlaced }

    public SpotData? Data => MasterData.GetSpot(Id);
    public string SpotType => Data?.SpotType ?? "";

    /// <summary>Sleepy heap, sign of a free place, or decoration.</summary>
    public MyTownActor? AttachedActor { get; private set; }

    /// <summary>What the player is looking at in the editor.</summary>
    public MyTownActor? PreviewActor { get; private set; }

    /// <summary>What is seen there.</summary>
    public MyTownActor? ChildActor => AttachedActor is { Actived: true } ? AttachedActor : PreviewActor;

    public bool IsOpened => Data is { } data && AppDirector.Player!.MaxStageNo >= data.Stage_No;

    public void AttachDeco(DecoActor decoActor) { }

    public void PreviewDeco(DecoActor decoActor) { }

    public void ResetPreviewActor() { }
}
