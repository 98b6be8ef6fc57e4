using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Position, rotation and scale of a scene object. World units, y up, smaller z nearer.
/// World values are worked out when somebody asks, and kept until something above moves.
/// </summary>
public sealed class Transform
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Pose _pose = Pose.Rest;
    private Matrix4x4 _matrix = Matrix4x4.Identity;
    private bool _isMatrixKnown;

    internal Transform(SceneObject owner) => Object = owner;

    public SceneObject Object { get; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set => Change(ref _localPosition, value);
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set => Change(ref _localRotation, value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set => Change(ref _localScale, value);
    }

    /// <summary>The turn in the plane of the screen, in degrees, counter-clockwise.</summary>
    public float LocalAngle
    {
        get
        {
            var right = Vector3.Transform(Vector3.UnitX, _localRotation);
            return float.RadiansToDegrees(MathF.Atan2(right.Y, right.X));
        }
        set => LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(value));
    }

    /// <summary>Where it was put. A clip may show it a little beside that: ToWorld(Vector3.Zero) is where it is seen.</summary>
    public Vector3 Position
    {
        get => _pose.Shift == Vector3.Zero ? Matrix.Translation : Above?.ToWorld(_localPosition) ?? _localPosition;
        set => LocalPosition = Above is { } above ? above.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => InWorld(_localRotation);
        set => LocalRotation = Above is { } above ? Mirror(Quaternion.Inverse(above.SeenRotation) * value, above.SeenScale) : value;
    }

    /// <summary>Product of all scales above; exact while nothing between is turned and stretched at once.</summary>
    public Vector3 WorldScale => Above is { } above ? above.SeenScale * _localScale : _localScale;

    /// <summary>
    /// What an animator adds on top. It is seen, and all below goes along, but the position, rotation and scale
    /// of this object don't know of it: who places a thing and the clip that bounces it never disturb each other.
    /// </summary>
    internal Pose Pose
    {
        get => _pose;
        set => Change(ref _pose, value);
    }

    /// <summary>From this object's space to the world's, as it is seen.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            if (_isMatrixKnown) return _matrix;
            var local = Matrix4x4.CreateScale(_localScale * _pose.Scale) * Matrix4x4.CreateFromQuaternion(_localRotation * _pose.Rotation);
            local.Translation = _localPosition + _pose.Shift;
            _matrix = Above is { } above ? local * above.Matrix : local;
            _isMatrixKnown = true;
            return _matrix;
        }
    }

    /// <summary>Grows whenever the world placement changed after somebody had read it.</summary>
    public int Version { get; private set; }

    private Transform? Above => Object.Parent?.Transform;
    private Quaternion SeenRotation => InWorld(_localRotation * _pose.Rotation);
    private Vector3 SeenScale => WorldScale * _pose.Scale;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(Matrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    /// <summary>The matrix as it is seen: without depth, so what turns away gets thin and then mirrored.</summary>
    internal Matrix3x2 Flat
    {
        get
        {
            var matrix = Matrix;
            return new Matrix3x2(matrix.M11, matrix.M12, matrix.M21, matrix.M22, matrix.M41, matrix.M42);
        }
    }

    /// <summary>The point of the object's own plane that is seen at a place; false when the plane is seen from its edge.</summary>
    internal bool TryFlatten(Vector3 world, out Vector2 local)
    {
        var isSeen = Matrix3x2.Invert(Flat, out var inverse);
        local = Vector2.Transform(world.AsVector2(), inverse);
        return isSeen;
    }

    internal Placement World => new(Position, Rotation, WorldScale);

    internal void PlaceInWorld(Placement placement)
    {
        Position = placement.Position;
        Rotation = placement.Rotation;
        LocalScale = Above is { } above ? Divide(placement.Scale, above.SeenScale) : placement.Scale;
    }

    /// <summary>Stands in its parent as another one is seen in its own.</summary>
    internal void StandLike(Transform other)
    {
        LocalPosition = other._localPosition + other._pose.Shift;
        LocalRotation = other._localRotation * other._pose.Rotation;
        LocalScale = other._localScale * other._pose.Scale;
    }

    internal void ParentChanged() => Moved();

    private void Change<T>(ref T value, T wanted) where T : struct, IEquatable<T>
    {
        if (value.Equals(wanted)) return;
        value = wanted;
        Moved();
    }

    private void Moved()
    {
        if (!_isMatrixKnown) return;
        _isMatrixKnown = false;
        Version++;
        // By index: an enumerator would be garbage at every move of everything.
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++) children[i].Transform.Moved();
    }

    private Quaternion InWorld(Quaternion local) =>
        Above is { } above ? above.SeenRotation * Mirror(local, above.SeenScale) : local;

    /// <summary>Seen in a mirror, things turn the other way.</summary>
    private static Quaternion Mirror(Quaternion turn, Vector3 scale)
    {
        var (x, y, z) = (MathF.CopySign(1, scale.X), MathF.CopySign(1, scale.Y), MathF.CopySign(1, scale.Z));
        return new Quaternion(turn.X * y * z, turn.Y * x * z, turn.Z * x * y, turn.W);
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) => new(Divide(a.X, b.X), Divide(a.Y, b.Y), Divide(a.Z, b.Z));

    /// <summary>Below something flattened to nothing the old size can't be kept; the part's own one is the best guess.</summary>
    private static float Divide(float a, float b) => b == 0 ? a : a / b;
}
