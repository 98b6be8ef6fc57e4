using PB.Enum;

namespace Zorpa;

/// <summary>A part of the town that opens as a whole.</summary>
public sealed class ZoneActor : MyTownActor, IHighlight, ISortingLayer
{
    private const float DawnTime = 1;

    /// <summary>How it looks awake and asleep.</summary>
    [Authored] private SceneObject _open = null!;

    [Authored] private SceneObject _locked = null!;

    /// <summary>Where visitors walk, awake and asleep.</summary>
    [Authored] private SceneObject _navOn = null!;

    [Authored] private SceneObject _navOff = null!;

    private readonly List<SpotActor> _spots = [];
    private bool _isAsleep;

    public SortingLayerType CurrentSortingLayerType { get; private set; }

    public bool IsLock => Data is not { } zone || AppDirector.Player!.MaxStageNo < zone.Stage_No;

    public Bounds Bounds => Object.Need<TouchBox>().Bounds;

    private ZoneData? Data => MasterData.GetZone(Id);

    public override void Init()
    {
        base.Init();
        Object.FindAll(_spots);
        foreach (var spot in _spots) spot.Init();
        PlayDefaultAnimation();
    }

    /// <summary>It looks asleep until the town has shown how it wakes.</summary>
    public override void PlayDefaultAnimation()
    {
        _isAsleep = IsLock || CheckCinematic();
        (_open.IsActive, _locked.IsActive, _navOn.IsActive, _navOff.IsActive) = (!_isAsleep, _isAsleep, !IsLock, IsLock);
        HighlightEnd();
    }

    /// <summary>Night gives way to day.</summary>
    public void Wake()
    {
        if (!_isAsleep) return;
        _isAsleep = false;
        _open.IsActive = true;
        var day = _open.Need<Group>();
        day.Alpha = 0;
        Tween.Fade(day, 1, DawnTime).Then(() => _locked.IsActive = false);
        HighlightEnd();
    }

    /// <summary>The stage that was won last has opened it, and nobody has seen that yet.</summary>
    public override bool CheckCinematic() =>
        Data is { } zone
        && StageManager.GetPreviousStageNum() is > 0 and var won && StageManager.GetPreviousStageType() == PBStageType.Main
        && won == zone.Stage_No && !IsLock
        && !AppDirector.Player!.RuntimeData.HasShown(won);

    public void HighlightOn(string targetId)
    {
        foreach (var spot in _spots)
        {
            spot.HighlightOn(targetId);
            if (spot.IsSkin) spot.ShowSelected();
        }
    }

    public void HighlightOff()
    {
        foreach (var spot in _spots) spot.HighlightOff();
    }

    /// <summary>What sleeps lies in the dark.</summary>
    public void HighlightEnd()
    {
        if (_isAsleep) HighlightOff();
        else foreach (var spot in _spots) spot.HighlightEnd();
    }

    public void PutUpToHighLayer()
    {
        CurrentSortingLayerType = SortingLayerType.High;
        foreach (var spot in _spots) spot.PutUpToHighLayer();
    }

    public override void RevertLayer()
    {
        foreach (var spot in _spots) spot.RevertLayer();
        CurrentSortingLayerType = SortingLayerType.None;
    }

    internal void ShowGround(float light)
    {
        Daylight.Shine(_open, light);
        Daylight.Shine(_locked, light);
    }
}
