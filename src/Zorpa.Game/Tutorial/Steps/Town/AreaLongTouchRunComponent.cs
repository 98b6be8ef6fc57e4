using System.Collections;

namespace Zorpa;

/// <summary>The player holds the place in the town that has opened.</summary>
public sealed class AreaLongTouchRunComponent : TemplateClickTutorialComponent
{
    private const float CameraSize = 4.5f;

    /// <summary>The sign on the one that has opened last.</summary>
    public static OpenSpotActor? OpenSpotActor { get => OpenedSpot.Current.Sign; set => OpenedSpot.Current.Sign = value; }

    public override void Init(TutorialView? view)
    {
        if (OpenSpotActor is not { } sign || !sign.Exists() || DecoDimmedItemClickTutorialComponent.SpotActor is not { } spot)
        {
            Home.Tutorial?.CompleteTutorialForce();
            return;
        }
        Home.Characters?.HideAllHomeCharacters();
        spot.RevertLayer();
        spot.PutUpToTutorialLayer();
        sign.HideBalloon();
        Home.Camera?.FocusToActor(sign, 0, CameraSize);
        base.Init(view);
        (Template as TutorialObjectPressGauge)?.Surround(sign.Object);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        DecoDimmedItemClickTutorialComponent.SpotActor?.RevertLayer();
        OpenSpotActor?.ReleaseWaitOnTutorial();
        yield return Util.WaitForSeconds(0.1f);
    }
}
