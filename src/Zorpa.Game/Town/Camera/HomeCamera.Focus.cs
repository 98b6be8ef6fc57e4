using System.Collections;
using System.Numerics;

namespace Zorpa;

// The way to somebody or to a place, and back.
public sealed partial class HomeCamera
{
    private Routine? _routine;
    private HomeCameraState _cameraState;

    /// <summary>What the view was sent to, how near, and where on the screen that belongs: in the middle, or in this place.</summary>
    private (Vector3 Point, float Size, Area? Place)? _sight;

    [Authored("defaultFocusingTime")] public float Default_Focusing_Time { get; set; } = 0.5f;

    /// <summary>The view is on its way to somebody.</summary>
    public bool IsBusy => _routine is { IsRunning: true };

    public MyTownActor? FocusActor { get; set; }

    private static Bounds Area => Home.Town!.AreaInteraction!.Bounds;

    /// <summary>At once, unless it may take some time.</summary>
    public void FocusToActor(MyTownActor actor, float focusTime = 0, float? cameraSize = null, Action? postAction = null)
    {
        FocusActor = actor;
        Focus(() => PointOf(actor), null, focusTime, cameraSize ?? MainCamera!.Size, postAction);
    }

    public void FocusToPosition(Vector3 worldPosition, float focusTime, float cameraSize, Action? postAction = null)
    {
        FocusActor = null;
        var place = worldPosition with { Z = MainCamera!.Transform.Position.Z };
        Focus(() => place, null, focusTime, cameraSize, postAction);
    }

    /// <summary>Brings the actor to a place of the screen.</summary>
    public void FocusToActorOnCanvas(MyTownActor actor, Area place, Action? postAction = null)
    {
        FocusActor = actor;
        Focus(() => PointOf(actor), place, actor.FocusTime, actor.FocusCameraSize, postAction);
    }

    /// <summary>The window has another size. What the view was sent to stays in it, unless the player has gone on since.</summary>
    public void FollowScreen()
    {
        if (_sight is { } sight) LookAt(() => sight.Point - FromMiddle(sight.Place), sight.Size);
        else PinchImmediately(0, Area);
    }

    public void PushState() =>
        _cameraState = new HomeCameraState(MainCamera!.Transform.Position, MainCamera.Size, MyTownActor.AllActorsEnabled);

    public void PopState()
    {
        if (!MainCamera.Exists()) return;
        Halt();
        _routine = Util.Run(Return(_cameraState));
    }

    public void FollowActor(MyTownActor actor, float cameraSize)
    {
        Halt();
        MainCamera!.Size = cameraSize;
        _routine = Util.Run(Follow(actor));
    }

    public void StopFollow() => _routine?.Stop();

    private static Vector3 PointOf(MyTownActor actor) => (actor.FocusPoint ?? actor.Object).Transform.Position;

    /// <summary>Told by the canvas, which follows the view only at the end of a step.</summary>
    private static Vector3 FromMiddle(Area? place)
    {
        if (!place.Exists() || place.Object.FindAbove<UICanvas>() is not { } canvas) return Vector3.Zero;
        return new Vector3(canvas.Transform.ToLocal(place.Transform.Position).AsVector2() / canvas.Object.Area!.Size * MainCamera!.VisibleSize, 0);
    }

    private void Focus(Func<Vector3> point, Area? place, float time, float size, Action? postAction)
    {
        Halt();
        if (time > 0) _routine = Util.Run(Travel(Target, time, size, Arrive));
        else
        {
            LookAt(Target, size);
            Arrive();
        }

        Vector3 Target() => point() - FromMiddle(place);

        void Arrive()
        {
            _sight = (point(), size, place);
            postAction?.Invoke();
        }
    }

    /// <summary>Where the target is may depend on how much is seen.</summary>
    private void LookAt(Func<Vector3> target, float size)
    {
        PinchImmediately(size - MainCamera!.Size, Area);
        MoveTo(target());
    }

    /// <summary>Nothing else pulls at the view on its way.</summary>
    private void Halt()
    {
        _sight = null;
        _routine?.Stop();
        _moveInertiaRoutine?.Stop();
        ResetRoutine();
    }

    private void MoveTo(Vector3 place)
    {
        var delta = place - MainCamera!.Transform.Position;
        if (delta != Vector3.Zero) AdjustCameraPosition(delta, Area);
    }

    /// <summary>The target may move meanwhile.</summary>
    private IEnumerator Travel(Func<Vector3> target, float time, float size, Action? postAction)
    {
        var view = MainCamera!;
        var (origin, startSize) = (view.Transform.Position, view.Size);
        PinchImmediately(0, Area);
        var (elapsed, rate) = (0f, 0f);
        do
        {
            yield return null;
            MoveTo(Vector3.Lerp(origin, target(), rate));
            elapsed += Host.Clock.Delta;
            rate = Math.Min(1, elapsed / time);
            if (view.Transform.Position == target()) rate = 1;
            PinchImmediately(float.Lerp(startSize, size, rate) - view.Size, Area);
        }
        while (rate < 1);
        yield return null;
        MoveTo(target());
        postAction?.Invoke();
    }

    /// <summary>The town may be touched again even if something else needs the view on the way.</summary>
    private IEnumerator Return(HomeCameraState state)
    {
        try
        {
            yield return Travel(() => state.Position, Default_Focusing_Time, state.Size, null);
        }
        finally
        {
            MyTownActor.AllActorsEnabled = state.AllActorEnabled;
        }
    }

    private static IEnumerator Follow(MyTownActor actor)
    {
        while (actor.Exists())
        {
            var view = MainCamera!.Transform;
            view.Position = actor.Transform.Position with { Z = view.Position.Z };
            yield return null;
        }
    }
}
