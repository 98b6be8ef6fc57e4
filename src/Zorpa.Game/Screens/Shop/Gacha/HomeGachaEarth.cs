using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// The planet below the saucer, a strip that repeats itself, and how it passes by. It brings the light that is fetched
/// exactly below the saucer.
/// </summary>
public sealed partial class HomeGachaEarth : Component
{
    /// <summary>After so much the strip looks the same again.</summary>
    private const float EARTH_HEIGHT = 2255;

    /// <summary>The fast flight over it: seconds, and units a second at its beginning and end.</summary>
    private const float BREAK_TIME = 1.4f, BREAK_MAX_VELOCITY = 10000, BREAK_MIN_VELOCITY = 200;

    /// <summary>How high a light rises until it is aboard.</summary>
    private const float PULL_DISTANCE = 80;

    /// <summary>The saucer is off, and the lights stay behind.</summary>
    private const float LightsOutTime = 0.15f;

    /// <summary>How far the planet turns on until it stands still, by the number of lights that the saucer looks at.</summary>
    private static readonly float[] TARGETING_DISTANCE = [0, 200, 300, 400];

    [Authored] private SceneObject _planet = null!;
    [Authored] private Group _pointParent = null!;

    /// <summary>Seconds of a whole turn while the saucer waits.</summary>
    [Authored] private float _earthSpeed;

    [Authored] private float _pointPullDelay;
    [Authored] private float _pointPullTime;
    [Authored] private Vector2 _pointPullSize;
    [Authored] private Curve _pointPullCurve = null!;

    [Authored] private List<HomeGachaVelocity> _targetingVelocityCurves = [];

    private HomeGachaAction _parent = null!;
    private Tween? _drift;
    private GachaActionType _currentActionType;

    /// <summary>How far it has turned. It goes down, as the saucer flies up.</summary>
    private float _position;

    public void OnSetAction(GachaActionType type)
    {
        _currentActionType = type;
        StopRoutines();
        _drift?.Stop();
        _drift = Tween.Number(this, 0, -EARTH_HEIGHT, _earthSpeed, SetEarthPosition).Loop();
        SetEarthPosition(0);
        PlaceRandomPoints(areAllPremium: type == GachaActionType.PremiumBeginning);
    }

    public void OnStartAction()
    {
        _drift?.Stop();
        Tween.Fade(_pointParent, 0, LightsOutTime).Then(HidePoints);
    }

    /// <summary>Another planet, from this place of it on.</summary>
    public void OnEndAction(float position)
    {
        PlaceRandomPoints(areAllPremium: _currentActionType is GachaActionType.PremiumBeginning or GachaActionType.PremiumChange);
        SetEarthPosition(position);
        Run(Arrive());
    }

    protected override void OnCreated()
    {
        _parent = Object.FindAbove<HomeGachaAction>()!;
        FindPoints();
    }

    private IEnumerator Arrive()
    {
        yield return Run(BreakUfo());
        yield return Run(TargetingPoint());
        yield return Run(PullPoint());
    }

    private IEnumerator BreakUfo()
    {
        for (var t = 0f; t < 1; t += Clock.StepSeconds / BREAK_TIME)
        {
            SetEarthPosition(_position - float.Lerp(BREAK_MAX_VELOCITY, BREAK_MIN_VELOCITY, t) * Clock.StepSeconds);
            yield return null;
        }
    }

    private IEnumerator TargetingPoint()
    {
        var count = RandomHelper.Random(1, TARGETING_DISTANCE.Length);
        var (distance, end) = (TARGETING_DISTANCE[count], _position - TARGETING_DISTANCE[count]);
        SetTargetingPoint(count, _position, end);
        var velocity = RandomHelper.Random(_targetingVelocityCurves)!;
        while (_position > end)
        {
            var progress = 1 - (_position - end) / distance;
            SetEarthPosition(MathF.Max(end, _position - velocity.Curve.At(progress) * BREAK_MIN_VELOCITY * Clock.StepSeconds));
            yield return null;
        }
    }

    private IEnumerator PullPoint()
    {
        _parent.OnTargeting(_pointPullDelay + _pointPullTime);
        yield return Wait.Seconds(_pointPullDelay);
        var height = _pullPoint.Transform.LocalPosition.Y;
        yield return Tween.Number(this, 0, 1, _pointPullTime, time =>
        {
            var share = _pointPullCurve.At(time);
            _pullPoint.Transform.LocalPosition = new Vector3(0, height + PULL_DISTANCE * share, 0);
            _pullPoint.Transform.LocalScale = new Vector3(Vector2.Lerp(Vector2.One, _pointPullSize, share), 1);
        });
    }

    private void SetEarthPosition(float position)
    {
        _position = position;
        _planet.Transform.LocalPosition = new Vector3(0, Wrapped(position), 0);
    }

    private static float Wrapped(float position)
    {
        while (position < -EARTH_HEIGHT) position += EARTH_HEIGHT;
        return position;
    }
}
