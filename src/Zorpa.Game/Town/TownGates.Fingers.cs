namespace Zorpa;

// Who hears fingers, and when. No two rules are the same: a lesson wants one visitor to be touched and nobody else, a film one
// place, and the way back stays open longest.
internal sealed partial class TownGates
{
    /// <summary>Something is being explained.</summary>
    public static bool IsLessonRunning => HomeTutorialManager.IsBusy || SuddenlyTutorialManager.IsBusy;

    /// <summary>The ground, which goes along with fingers.</summary>
    public bool IsGroundFree => SceneManager.IsHomeScene && IsOpen && !Home.IsBusy && !UIManager.IsPinchLock() && !IsLessonRunning;

    /// <summary>The buttons around the town. A visitor whose mission is being explained needs all attention.</summary>
    public bool AreButtonsAwake =>
        IsOpen && !Home.IsBusy && !OstrelManager.Authenticating && (!HomeToDo.IsBusy || UIManager.IsWaitHomeToDo())
        && Home.SuddenlyTutorial?.IsMissionTutorial() is not true;

    /// <summary>Things that answer a tap.</summary>
    public static bool AreThingsAwake => !Home.IsBusy && !UIManager.IsPinchLock() && AreDecorationsKnown;

    /// <summary>What a decoration has for its visitors.</summary>
    public bool AreBalloonsAwake => IsOpen && AreDecorationsKnown;

    /// <summary>The key that closes screens and, in the end, the game.</summary>
    public bool IsBackKeyAwake =>
        !LoadingManager.IsServerLoadingShow && !IsLessonRunning && Home.Town is not { IsBusy: true } && !IsMissionBusy;

    /// <summary>News that open by themselves. The camera may be on its way.</summary>
    public static bool CanNewsOpen =>
        !Home.IsBusyExceptCamera && !HomeTutorialManager.IsBusy && !UIEventManager.IsUnderEvent(UIEvent.FirstPhotoStart);

    /// <summary>Nothing needs the player's attention, and the lesson about decorations is over.</summary>
    private static bool AreDecorationsKnown => !IsLessonRunning && TutorialData.IsDecoTutorialCompleted();

    /// <summary>Lessons about missions keep the town shut for everybody but the one they speak of.</summary>
    public bool CanTouch(HomeCharacter visitor) =>
        !IsMissionBusy && Home.SuddenlyTutorial?.IsCharTouchDisable(visitor) is not true
        && (IsOpen || Home.SuddenlyTutorial?.IsMissionTutorial() is true);

    /// <summary>The sign of a free place.</summary>
    public bool CanHold(OpenSpotActor sign) =>
        CanHoldThing(sign) && (Awaited == sign || IsOpen && TutorialData.IsDecoTutorialCompleted())
        && Home.SuddenlyTutorial is not { IsProcessing: true };

    public bool CanHold(DecoActor decoration) =>
        CanHoldThing(decoration) && !Home.IsBusy && (Awaited == decoration || IsOpen && AreDecorationsKnown);

    /// <summary>Whoever holds it opens the decoration editor. During a film that is for its place alone.</summary>
    private bool CanHoldThing(HeldActor thing) =>
        !IsDecoBuilding && !UIManager.IsPinchLock() && (Home.Town?.PlayingCinematicActor is not { } playing || playing == thing.Spot);
}
