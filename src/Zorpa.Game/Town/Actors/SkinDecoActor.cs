using System.Collections;

namespace Zorpa;

/// <summary>The landmark of a zone. It is restored when all of the zone is done.</summary>
public sealed class SkinDecoActor : DecoActor
{
    private const string IdleStopAnimationName = "IdleStop";
    private const string IdleAnimationName = "Idle";
    private const string CompleteAnimationName = "Complete";

    /// <summary>More room than it needs later.</summary>
    [Authored] public SceneObject? LockNavObstacles { get; private set; }

    /// <summary>The landmark still waits for its zone.</summary>
    public bool IsLock => Spot is not { IsOpened: true };

    private bool IsZoneLock => HomeTownManager.GetActor<ZoneActor>(SpotData?.Zone_Id) is not { IsLock: false };

    public override void Init()
    {
        base.Init();
        Object.Need<TouchPolygon>().IsEnabled = !IsLock;
        PlayDefaultAnimation();
    }

    /// <summary>Worn until the town has shown how it is restored.</summary>
    public override void PlayDefaultAnimation()
    {
        var isWorn = IsLock || Spot!.CheckCinematic();
        PlayAnimation(IsZoneLock ? IdleStopAnimationName : isWorn ? IdleAnimationName : DefaultAnimationName);
        LockNavObstacles?.IsActive = isWorn;
    }

    public override void Active()
    {
        base.Active();
        if (Spot.Exists()) PlayDefaultAnimation();
    }

    public override IEnumerator Discover()
    {
        Home.Camera?.FocusToActor(this, FocusTime, FocusCameraSize);
        yield return Perform(AppearAnimationName);
    }

    public IEnumerator Complete()
    {
        SoundManager.PlaySfx(DiscoverSound);
        Home.Camera?.FocusToActor(this, FocusTime, FocusCameraSize);
        yield return Perform(CompleteAnimationName);
    }

    /// <summary>The whole zone is done: it is restored, everybody hears of it, and the next zone opens.</summary>
    public override IEnumerator PlayCinematic()
    {
        UIManager.PushState();
        try
        {
            UIManager.CloseAll();
            yield return Run(Complete());
            if (UIManager.ShowUI<HomeTownNotice>() is { } notice)
            {
                notice.SetZoneOpen();
                yield return Wait.Seconds(notice.GetCurrentAnimationTime());
            }
        }
        finally
        {
            UIManager.CloseUI<HomeTownNotice>();
            UIManager.CloseUI<HomeCharacterSpeech>();
            UIManager.PopState();
        }
        yield return Run(HomeTownManager.Instance.NextZoneCinamatic());
    }

    /// <summary>Nothing else can stand in its place.</summary>
    protected override void OnPress(float pressedTime) { }

    protected override void InitDecoBalloon()
    {
        base.InitDecoBalloon();
        DecoBalloon?.Transform.Position = (Spot?.FocusPoint ?? Object).Transform.Position;
    }
}
