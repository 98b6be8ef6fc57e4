using System.Numerics;

namespace Zorpa;

/// <summary>
/// The player's side of a turn. A visitor holds a ball, throws it into the cell that the player taps, and takes the next one.
/// </summary>
public partial class Shooter : BaseActor, IGameEventListener
{
    private const float BodyHeight = 1.2f;
    private const float BodyDepth = -4;

    private Map _map = null!;
    private CharacterBody? _shooter;
    private SceneObject? _ballHolder;
    private SceneObject _hands = null!;
    private SceneObject _nextBubbleHolder = null!;

    /// <summary>The longest flight, for which the others wait.</summary>
    public static float MinShootTime => 0.25f * Game.ActionTimeScale;

    /// <summary>In which the next ball comes into the hands.</summary>
    public static float BRING_TIME => 0.15f * Game.ActionTimeScale;

    /// <summary>In which the two balls take each other's place.</summary>
    public static float CHANGE_TIME => 0.25f * Game.ActionTimeScale;

    private static float Ground => IngameCamera.GetPosOffset(false) + BodyHeight;

    /// <summary>
    /// Where the ball is that is shot next. It goes with the visitor's hands but is no part of the figure, which is drawn
    /// as one: a ball can be raised above what covers the visitor.
    /// </summary>
    public SceneObject CurrentBubbleHolder => _hands;

    public SceneObject NextBubbleHolder => _nextBubbleHolder;

    /// <summary>The visitor who throws, with a "BallHolder" between its hands.</summary>
    public void SetShooter(CharacterBody body)
    {
        _shooter = body;
        _ballHolder = body.Object.FindRecursively("BallHolder");
        body.Attach(Object);
        body.Transform.LocalPosition = new Vector3(0, 0, BodyDepth);
        body.Transform.SetWorldPositionY(Ground);
        FollowHands();
    }

    /// <summary>The board is touched where the screen shows it.</summary>
    public void FollowScreen() => _map.Transform.SetLocalPositionY(IngameCamera.GetCameraPos());

    protected override void OnCreated()
    {
        _hands = new SceneObject("Hands", Object);
        BuildShooterUI();
        ReadyNextBallHolder();
        ReadyEffect();
        ReadyMap();
        Object.FindRecursively("Stand")?.Transform.SetWorldPositionY(Ground);
    }

    protected override void OnLateUpdate()
    {
        FollowHands();
        FollowPlate();
    }

    private void FollowHands()
    {
        if (!_ballHolder.Exists()) return;
        _hands.Transform.Position = _ballHolder.Transform.Position;
        _hands.Transform.Rotation = _ballHolder.Transform.Rotation;
    }

    private void ReadyMap()
    {
        _map = Object.Find<Map>(withInactive: true)
            ?? throw new InvalidOperationException($"{Object.Path} has no Map, so nobody could tell it where to shoot; use ingame/map in its template.");
        FollowScreen();
    }
}
