namespace Zorpa;

/// <summary>A place in the town where one decoration can stand.</summary>
public sealed class SpotActor : MyTownActor
{
    public enum State { None, Locked, Unlocked, DecoPlaced }

    [Authored] public SpotShape SpotShape { get; private set; }

    public SpotData? Data => MasterData.GetSpot(Id);
    public string SpotType => Data?.SpotType ?? "";

    /// <summary>Sleepy heap, sign of a free place, or decoration.</summary>
    public MyTownActor? AttachedActor { get; private set; }

    /// <summary>What the player is looking at in the editor.</summary>
    public MyTownActor? PreviewActor { get; private set; }

    /// <summary>What is seen there.</summary>
    public MyTownActor? ChildActor => AttachedActor is { Actived: true } ? AttachedActor : PreviewActor;

    public bool IsOpened => Data is { } data && AppDirector.Player!.MaxStageNo >= data.Stage_No;

    /// <summary>The first thing that the player has placed here.</summary>
    public override void Init()
    {
        base.Init();
        foreach (var deco in AppDirector.Player!.Inventory.Decos)
        {
            if (!deco.Status || MasterData.GetDeco(deco.Id)?.Spot_Id != Id) continue;
            if (HomeTownManager.Instance.CreateDecoActor(deco.Id, Object) is not { } actor) continue;
            actor.Init();
            AttachedActor = actor;
            return;
        }
    }

    public void AttachDeco(DecoActor decoActor) { }

    public void PreviewDeco(DecoActor decoActor) { }

    public void ResetPreviewActor() { }
}
