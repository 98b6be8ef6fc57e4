namespace Zorpa;

/// <summary>A part of the town that opens as a whole.</summary>
public sealed class ZoneActor : MyTownActor
{
    /// <summary>How it looks awake and asleep.</summary>
    [Authored] private SceneObject _open = null!;

    [Authored] private SceneObject _locked = null!;

    /// <summary>Where visitors walk, awake and asleep.</summary>
    [Authored] private SceneObject _navOn = null!;

    [Authored] private SceneObject _navOff = null!;

    private readonly List<SpotActor> _spots = [];

    public bool IsLock => MasterData.GetZone(Id) is not { } zone || AppDirector.Player!.MaxStageNo < zone.Stage_No;

    public Bounds Bounds => Object.Need<TouchBox>().Bounds;

    public override void Init()
    {
        base.Init();
        Object.FindAll(_spots);
        foreach (var spot in _spots) spot.Init();
        PlayDefaultAnimation();
    }

    public override void PlayDefaultAnimation() =>
        (_open.IsActive, _locked.IsActive, _navOn.IsActive, _navOff.IsActive) = (!IsLock, IsLock, !IsLock, IsLock);
}
