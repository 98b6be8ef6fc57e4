using System.Numerics;

namespace Zorpa;

/// <summary>Knows on which ground a visitor stands, and walks it from there to other places.</summary>
public sealed partial class PolyNavAgent : Component
{
    /// <summary>Visitors leave each other that much room.</summary>
    private const float AvoidRadius = 0.8f;

    /// <summary>Who stands less than this beside the way is in the way.</summary>
    private const float BodyWidth = 0.5f;

    /// <summary>Compared with the square of a distance.</summary>
    private const float StoppingDistance = 0.01f;

    private const float RotateAmountY = 60, RotateSpeed = 8;

    /// <summary>In a crowd the first way is often barred.</summary>
    private const int TriesForFreeWay = 6;

    private readonly List<Vector2> _activePath = [];

    private PolyNav2D _navManager = null!;
    private SortingGroup? _picture;
    private string _navId = "";
    private float _maxSpeed;

    /// <summary>Past whom the next point of the way leads.</summary>
    private PolyNavAgent? _passed;

    private PolyNavAgent? _met;

    /// <summary>The ground is another one; how shadows lie on it.</summary>
    public event Action<int>? OnChangeNavId;

    /// <summary>The agent has run into somebody.</summary>
    public event Action<SceneObject>? OnMet;

    /// <summary>Everybody who can be in the way: whoever is hidden or has left the town is not.</summary>
    public static IReadOnlyList<PolyNavAgent> NavAgentList => Enabled;

    public PolyMapType MapType { get; private set; }

    /// <summary>Null while there is no map.</summary>
    public PolyMap? CurrentNavMap => _navManager.GetPolyMap(MapType);

    public Vector2 CurrentPosition
    {
        get => Transform.Position.AsVector2();
        set
        {
            Transform.Position = _navManager.GetNavPosition(value);
            _picture?.Order = Ground.OrderAt(value.Y);
        }
    }

    public bool HasPath => _activePath.Count > 0;

    public Vector2 NextPoint => HasPath ? _activePath[0] : CurrentPosition;

    private static List<PolyNavAgent> Enabled => Host.Current.Service<Agents>();

    /// <summary>How a visitor is turned who walks that way: seen from behind when it goes up the screen.</summary>
    public static Quaternion Look(Vector2 direction)
    {
        var degrees = direction.Y < 0 ? -RotateAmountY * direction.X : 180 + RotateAmountY * direction.X;
        return Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
    }

    public void Initialize()
    {
        _navManager = PolyNav2D.Instance;
        _picture = Object.Find<SortingGroup>(withInactive: true);
    }

    public string GetNavId() => _navId;

    public void RenewSpeed(float speed) => _maxSpeed = speed;

    /// <summary>Somewhere else on the same ground. It stays where it is when others bar every way that it tries.</summary>
    public void SetRandomDestination()
    {
        for (var tries = TriesForFreeWay; tries > 0; tries--)
        {
            if (CurrentNavMap?.GetRandomPoint(_navId) is not { } point) return;
            SetDestination(point);
            if (HasPath) return;
        }
    }

    /// <summary>The way is found at once, so <see cref="HasPath"/> tells whether it goes.</summary>
    public void SetDestination(Vector2 destination)
    {
        Stop();
        if (CurrentNavMap is not { } map || !FindPath(map, destination)) return;
        Arrive();
        if (FindBarring() is { }) Stop();
    }

    public void Stop()
    {
        _activePath.Clear();
        _passed = null;
    }

    /// <summary>Nobody walks into somebody else.</summary>
    public void UpdateMove()
    {
        if (FindBarring() is not { } other) return;
        Stop();
        _met = other;
    }

    protected override void OnEnabled() => Enabled.Add(this);

    protected override void OnDisabled()
    {
        Enabled.Remove(this);
        _met = null;
    }

    protected override void OnLateUpdate()
    {
        if (_met is { } met)
        {
            _met = null;
            OnMet?.Invoke(met.Object);
        }
        if (!HasPath) return;
        var direction = Vector2.Normalize(NextPoint - CurrentPosition);
        var turn = HomeCharacter.CharacterBaseRotation * Look(direction);
        Transform.Rotation = Quaternion.Lerp(Transform.Rotation, turn, MathF.Min(1, Host.Clock.Delta * RotateSpeed));
        CurrentPosition += direction * (_maxSpeed * Host.Clock.Delta);
        Arrive();
    }

    private bool FindPath(PolyMap map, Vector2 destination)
    {
        if (!map.PointIsValid(destination))
        {
            if (map.GetCloserEdgePoint(destination) is not { } beside) return false;
            destination = beside;
        }
        return map.FindPath(CurrentPosition, destination, _activePath);
    }

    /// <summary>Points of the way count as reached a little before it stands on them.</summary>
    private void Arrive()
    {
        while (HasPath && Vector2.DistanceSquared(CurrentPosition, NextPoint) < StoppingDistance) Advance();
    }

    private void Advance()
    {
        _activePath.RemoveAt(0);
        _passed = null;
    }

    private sealed class Agents : List<PolyNavAgent>;
}
