using System.Collections;
using PB.Enum;

namespace Zorpa;

/// <summary>A place in the town where one decoration can stand.</summary>
public sealed partial class SpotActor : MyTownActor
{
    private const float SPOT_OPEN_CAM_SIZE = 8;
    private const string Covers = "Spot";

    [Authored] public SpotShape SpotShape { get; private set; }

    public SpotData? Data => MasterData.GetSpot(Id);
    public string SpotType => Data?.SpotType ?? "";

    /// <summary>The landmark of its zone stands here, from the beginning.</summary>
    public bool IsSkin => SpotType == SpotData.Landmark;

    /// <summary>Sleepy heap, sign of a free place, or decoration.</summary>
    public MyTownActor? AttachedActor { get; private set; }

    /// <summary>What the player is looking at in the editor.</summary>
    public MyTownActor? PreviewActor { get; private set; }

    /// <summary>What is seen there.</summary>
    public MyTownActor? ChildActor => AttachedActor is { Actived: true } ? AttachedActor : PreviewActor;

    public bool IsOpened => Data is { } data && Player.MaxStageNo >= data.Stage_No;

    private static Player Player => AppDirector.Player!;

    private ZoneActor? Zone => HomeTownManager.GetActor<ZoneActor>(Data?.Zone_Id);

    /// <summary>
    /// What the player has and has won decides, not what stood here before: a film that nobody has seen to its end
    /// leaves no spot asleep.
    /// </summary>
    public override void Init()
    {
        base.Init();
        if (Data is not { } data)
        {
            Debug.LogWarning(this, $"SpotData is null! {Id}");
            return;
        }
        if (AttachPlacedDeco() || IsSkin) return;
        if (!IsOpened || WasJustHit()) AttachDirtySpot(data);
        else AttachOpenSpot();
    }

    /// <summary>The stage that was won last has done something here, and nobody has seen it yet.</summary>
    public override bool CheckCinematic() => (IsSkin || AttachedActor is DirtySpotActor) && WasJustHit();

    public override IEnumerator PlayCinematic()
    {
        Player.RuntimeData.SetShown(Id, StageManager.GetPreviousStageNum());
        FocusForFilm();
        if (!IsSkin) yield return Run(DirtyToOpen());
        else if (AttachedActor.Exists()) yield return Run(AttachedActor.PlayCinematic());
    }

    public void FocusForFilm() => Home.Camera?.FocusToPosition(
        (FocusPoint ?? Object).Transform.Position, IsSkin ? 0 : FocusTime, IsSkin ? FocusCameraSize : SPOT_OPEN_CAM_SIZE);

    /// <summary>It has opened earlier, and the player still has to learn what to do with it.</summary>
    public IEnumerator AskAgain()
    {
        if (AttachedActor is not OpenSpotActor sign) yield break;
        Home.Camera?.FocusToActor(this, FocusTime, SPOT_OPEN_CAM_SIZE);
        yield return Light(sign.PlayTutorialCinematic());
    }

    /// <summary>Stands here from now on.</summary>
    public void AttachDeco(DecoActor decoActor)
    {
        if (AttachedActor != decoActor) AttachedActor?.Deactive();
        Attach(decoActor);
    }

    /// <summary>Shows what it would look like here.</summary>
    public void PreviewDeco(DecoActor decoActor)
    {
        PreviewActor?.Deactive();
        PreviewActor = null;
        if (AttachedActor?.Id == decoActor.Id)
        {
            AttachedActor.Active();
            return;
        }
        AttachedActor?.Deactive();
        PreviewActor = decoActor;
        decoActor.Active();
        decoActor.PlayDefaultAnimation();
    }

    public void ResetPreviewActor()
    {
        if (PreviewActor.Exists())
        {
            UIManager.LeaveAfterimage(PreviewActor.Object);
            PreviewActor.Deactive();
        }
        AttachedActor?.Active();
    }

    private IEnumerator DirtyToOpen()
    {
        if (AttachedActor is not DirtySpotActor heap) yield break;
        yield return Run(heap.PlayCinematic());
        if (heap.State > 0) yield break;

        var sign = AttachOpenSpot();
        Home.Tutorial?.StartTutorialOnOpenSpot();
        yield return Light(sign.PlayCinematic());
    }

    /// <summary>Above the dark for as long as its film lasts.</summary>
    private IEnumerator Light(IEnumerator film)
    {
        PutUpToHighLayer();
        try
        {
            yield return Run(film);
        }
        finally
        {
            RevertLayer();
        }
    }

    /// <summary>Only the newest stage counts: whoever plays an old one again has seen its film.</summary>
    private bool WasJustHit() =>
        StageManager.GetPreviousStageType() == PBStageType.Main
        && StageManager.GetPreviousStageNum() is > 0 and var won && won == Player.MaxStageNo
        && (Data?.OpenStageList.Contains(won) ?? false) && !Player.RuntimeData.HasShown(Id, won);

    private bool AttachPlacedDeco()
    {
        var placed = Player.Inventory.Decos.Find(deco => deco.Status && MasterData.GetDeco(deco.Id)?.Spot_Id == Id);
        if (placed is null || HomeTownManager.Instance.CreateDecoActor(placed.Id, Object) is not { } actor) return false;
        Attach(actor);
        return true;
    }

    private void Attach(DecoActor decoActor)
    {
        AttachedActor = decoActor;
        decoActor.Init();
    }

    private OpenSpotActor AttachOpenSpot()
    {
        var sign = Place<OpenSpotActor>(nameof(SpotShape.OpenSpot))
            ?? throw new InvalidOperationException("There is no sign for free places; add \"OpenSpot\" to content/templates/home/spot.");
        sign.Init(this);
        AttachedActor = sign;
        return sign;
    }

    /// <summary>It has a life for every stage that still has to hit it. In a zone that sleeps it doesn't stir.</summary>
    private void AttachDirtySpot(SpotData data)
    {
        if (Place<DirtySpotActor>($"{data.StageType}_{SpotShape}") is not { } heap) return;
        var hit = Player.MaxStageNo - (WasJustHit() ? 1 : 0);
        heap.Init(this, Zone is { IsLock: true } ? 0 : data.OpenStageList.Count(stage => stage > hit));
        AttachedActor = heap;
    }

    private T? Place<T>(string cover) where T : MyTownActor
    {
        if (QuentaResources.HomeInstance(Covers, cover) is not { } thing) return null;
        thing.SetParent(Object, keepWorld: false);
        return thing.Need<T>();
    }
}
