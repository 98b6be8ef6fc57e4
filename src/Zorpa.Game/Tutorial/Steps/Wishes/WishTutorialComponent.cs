using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// Somebody in the town has a wish. It waits in the light, and so does what it wishes for, both near enough to be seen at once.
/// Where the player is to carry it there, a hand shows whom, and then an arrow where to.
/// </summary>
public abstract class WishTutorialComponent : TutorialComponent
{
    private const string DragAnimation = "Drag", IdleAnimation = "Idle";

    private const float Distance = 3, SameDistance = 0.1f, LookTime = 0.5f, CameraSize = 5.5f;

    /// <summary>The words stand above them, so they stand a little below the middle.</summary>
    private static readonly Vector3 RoomForWords = new(0, 1.5f, 0);

    private readonly List<MyTownActor> _lit = [];
    private TutorialView? _view;
    private bool _isCarried;

    /// <summary>Where it waits to be lifted, in view. From a wrong place it comes back, because the town keeps still meanwhile.</summary>
    private Vector2 _home;

    protected WishTutorialComponent() => (ProcessType, IsDimmedUse) = (TutorialProcessType.DimmedTouch, true);

    /// <summary>What is said while the player carries it.</summary>
    [Authored] public string MessageTag2 { get; set; } = "";

    public override bool IsPossible => Visitor.Exists() && (Goal.Exists() || !HasGoal);

    protected abstract HomeCharacter? Visitor { get; }

    /// <summary>Whom or what it wants to be carried to.</summary>
    protected virtual MyTownActor? Goal => null;

    protected virtual bool HasGoal => true;

    public override void Init(TutorialView? view)
    {
        _view = view;
        if (_lit.Count > 0 || Visitor is not { } visitor) return;
        _lit.Add(visitor);
        visitor.ForceStopFSM();
        if (Goal is { } goal)
        {
            _lit.Add(goal);
            (goal as HomeCharacter)?.ForceStopFSM();
            // The step before may have put it there, and the button of the stage lies on the right.
            if (MathF.Abs(Vector2.Distance(PlaceOf(visitor), PlaceOf(goal)) - Distance) > SameDistance) visitor.StandApart(goal, Distance);
        }
        _home = PlaceOf(visitor);
        visitor.ShowMissionEmotion();
        foreach (var actor in _lit) actor.PutUpToTutorialLayer();
        var middle = _lit.Aggregate(Vector3.Zero, (sum, actor) => sum + actor.Transform.Position) / _lit.Count;
        Home.Camera?.FocusToPosition(middle + RoomForWords, LookTime, CameraSize);
    }

    public override void End()
    {
        foreach (var actor in _lit.Where(actor => actor.Exists()))
        {
            actor.RevertLayer();
            (actor as HomeCharacter)?.ForceStartFSM();
        }
        _lit.Clear();
    }

    public override Vector3 GetHandPos() => Visitor?.Object.Need<TouchShape>().Center ?? default;

    public override Vector3 GetArrowPos() => Goal?.Object.Find<TouchShape>() is { } shape ? new Vector3(shape.Center.X, shape.Bounds.Max.Y, 0) : default;

    /// <summary>It goes about its business at once, which may be what it has wished for.</summary>
    public override IEnumerator DoAction(Pos3? touched)
    {
        End();
        yield return null;
    }

    /// <summary>The player carries it.</summary>
    public override void GoNextPhase() => Show(isCarried: true);

    public override void GoPrevPhase()
    {
        Visitor?.StandAt(_home);
        Show(isCarried: false);
    }

    private static Vector2 PlaceOf(MyTownActor actor) => actor.Transform.Position.AsVector2();

    private void Show(bool isCarried)
    {
        if (_isCarried == isCarried || !_view.Exists()) return;
        _isCarried = isCarried;
        (MessageTag, MessageTag2) = (MessageTag2, MessageTag);
        (ArrowType, HandType) = isCarried
            ? (TutorialArrowType.NormalTouch_World, TutorialHandType.None)
            : (TutorialArrowType.None, TutorialHandType.Hand_With_Gauge);
        _view.InitTutorialView(this);
        Visitor?.PlayAnimation(isCarried ? DragAnimation : IdleAnimation);
    }
}
