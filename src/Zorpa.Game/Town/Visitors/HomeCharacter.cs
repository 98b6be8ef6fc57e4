using System.Numerics;

namespace Zorpa;

/// <summary>A visitor who lives in the town.</summary>
[Later("who lives there")]
public sealed partial class HomeCharacter : MyTownActor, IHighlight
{
    private CharacterBody _body = null!;

    /// <summary>The town is seen a little from above, and so are those who live there.</summary>
    public static Quaternion CharacterBaseRotation =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(Home.Characters?.CharacterRotationX ?? 0));

    public string CharacterId => _body.CharacterId;

    public string CharacterGroupId => _body.CharacterData?.GroupId ?? "";

    /// <summary>Else its body is seen on some screen.</summary>
    public bool IsHomeCharacter => _body is { SetType: CharacterSetType.Home };

    public override void Init()
    {
        base.Init();
        _body = Object.Need<CharacterBody>();
        InitNav();
        InitFsm();
    }

    public float GetDistance(HomeCharacter target) => Vector2.Distance(Place, target.Place);

    public void Show() { }

    public void Hide() { }

    /// <summary>The body goes back to where others take theirs from.</summary>
    public void Collect() { }

    /// <summary>Cheers at something new.</summary>
    public void OnSpotOpenCongratulate() { }

    public void HighlightOn(string targetId) { }

    public void HighlightOff() { }

    public void HighlightEnd() { }
}
