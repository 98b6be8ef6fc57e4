using System.Numerics;

namespace Zorpa;

/// <summary>A visitor who lives in the town, until its body is needed elsewhere.</summary>
public sealed partial class HomeCharacter : MyTownActor, IHighlight
{
    private static readonly Colour LitColour = new(0.5f, 0.5f, 0.5f), DimmedColour = new(0.34f, 0.34f, 0.34f);

    private const float FadeTime = 0.15f;

    private CharacterBody _body = null!;

    /// <summary>The town is seen a little from above, and so are those who live there.</summary>
    public static Quaternion CharacterBaseRotation =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(Home.Characters?.CharacterRotationX ?? 0));

    private Group Looks => Object.Get<Group>() ?? Object.Add<Group>();

    private SortingGroup Picture => Object.Find<SortingGroup>(withInactive: true)!;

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
        LiveInTown(true);
    }

    public override void Active() => Object.IsActive = true;

    public float GetDistance(HomeCharacter target) => Vector2.Distance(Place, target.Place);

    public void Show()
    {
        if (!Object.IsActive) Looks.Alpha = 0;
        Active();
        Tween.Fade(Looks, 1, FadeTime);
        StartFsm();
        UnlockBalloon();
        _body.SetType = CharacterSetType.Home;
    }

    public void Hide()
    {
        UIManager.LeaveAfterimage(Object);
        // The body may be needed on a screen next.
        Looks.Alpha = 1;
        Deactive();
        StopFsm();
        LockBalloon();
    }

    /// <summary>The body goes back to where others take theirs from, and nothing of the town follows it.</summary>
    public void Collect()
    {
        EndMission();
        Hide();
        (_forceStop, _contactCharacter) = (false, null);
        HomeTownManager.RemoveActor(this);
        LiveInTown(false);
        CharacterManager.CollectCharacter(_body);
    }

    /// <summary>Cheers at something new.</summary>
    public void OnSpotOpenCongratulate()
    {
        ChangeFsmState(FsmState.CONGRATULATE);
        _body.DeActiveBalloonCollider();
    }

    /// <summary>Above what darkens the town, as the new place at which it cheers.</summary>
    public void PutUpToHighLayer() =>
        Picture.DrawingLayer = DrawingLayers.Raise(SortingLayer.DEFAULT, $"{SortingLayerType.High}");

    /// <summary>With what hangs above its head.</summary>
    public override void PutUpToTutorialLayer()
    {
        Picture.DrawingLayer = DrawingLayers.Raise(SortingLayer.DEFAULT, $"{SortingLayerType.Tutorial}");
        SetTutorialLayerEmoticon();
    }

    public override void RevertLayer()
    {
        Picture.DrawingLayer = "";
        RevertTutorialLayerEmoticon();
    }

    public void HighlightOn(string targetId)
    {
        _body.SetShaderColor(LitColour);
        _body.ActiveHiddenFx();
        _body.ResetUnlit();
    }

    public void HighlightOff()
    {
        _body.SetShaderColor(DimmedColour);
        _body.DeActiveHiddenFx();
        _body.SetUnlit();
    }

    public void HighlightEnd() => HighlightOn(Id);

    /// <summary>Whether it hears fingers and stands in the way of others.</summary>
    private void LiveInTown(bool lives) => IsEnabled = _navAgent!.IsEnabled = lives;
}
