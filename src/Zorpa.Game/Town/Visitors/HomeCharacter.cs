using System.Numerics;

namespace Zorpa;

/// <summary>A visitor who lives in the town.</summary>
[Later("who lives there")]
public partial class HomeCharacter : MyTownActor, IHighlight
{
    private CharacterBody _body = null!;

    /// <summary>While somebody in the town tells of a mission.</summary>
    public static bool IsMissionBusy => false;

    /// <summary>The town is seen a little from above, and so are those who live there.</summary>
    public static Quaternion CharacterBaseRotation =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(Home.Characters?.CharacterRotationX ?? 0));

    /// <summary>Else its body is seen on some screen.</summary>
    public bool IsHomeCharacter => _body is { SetType: CharacterSetType.Home };

    public override void Init()
    {
        base.Init();
        _body = Object.Need<CharacterBody>();
        InitNav();
        InitFsm();
    }

    public void Hide() { }

    public void LookForward() => Transform.Rotation = CharacterBaseRotation;

    public void LookContactCharacter() { }

    /// <summary>Back onto ground of that map where one can walk.</summary>
    public void DragToMovable(PolyMapType map) { }

    /// <summary>Cheers at something new.</summary>
    public void OnSpotOpenCongratulate() { }

    public void HighlightOn(string targetId) { }

    public void HighlightOff() { }

    public void HighlightEnd() { }
}
