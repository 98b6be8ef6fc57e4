using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Lets a flat figure with a front and a back be turned like a solid one. However its parent is turned in space, it is
/// drawn upright, from the side that would be seen, and looks to the left or right as it would.
/// </summary>
/// <remarks>It stands between what is turned and what clips move, so neither has to know of it.</remarks>
public sealed class Facing : Component
{
    private const float SecondsToTurn = 0.14f;

    /// <summary>How thin it gets on the way, where one side gives place to the other.</summary>
    private const float ThinnestWidth = 0.3f;

    /// <summary>Who looks more or less straight ahead keeps the side to which he looked before.</summary>
    private const float StraightAhead = 0.05f;

    private List<SceneObject> _frontParts = [];
    private List<SceneObject> _backParts = [];
    private Quaternion _turn;
    private Side _side;
    private Side _shownSide;
    private bool _isNew;

    /// <summary>The share of a change of sides that has passed; 0 when it stands.</summary>
    private float _change;

    /// <summary>Names of the parts below that are only seen from the front. A figure may lack some.</summary>
    [Authored] public string[] Front { get; set; } = [];

    /// <summary>Names of the parts below that are only seen from behind.</summary>
    [Authored] public string[] Back { get; set; } = [];

    protected override void OnCreated()
    {
        _frontParts = Find(Front);
        _backParts = Find(Back);
    }

    protected override void OnEnabled()
    {
        (_isNew, _side, _change) = (true, default, 0);
        Look(TurnAbove);
        Show(_side);
    }

    protected override void OnLateUpdate()
    {
        if (TurnAbove != _turn) Look(TurnAbove);
        if (_isNew) Show(_side); // Whoever made it may have turned it right afterwards, which is no change yet.
        _isNew = false;
        if (_change == 0 && _side == _shownSide) return;

        var before = _change;
        _change += Host.Clock.Delta / SecondsToTurn;
        if (before < 0.5f && _change >= 0.5f) Show(_side);
        if (_change >= 1) _change = 0;
        var width = MathF.Max(ThinnestWidth, MathF.Abs(MathF.Cos(_change * MathF.PI)));
        Transform.LocalScale = new Vector3(_shownSide.IsLeft ? -width : width, 1, 1);
    }

    private Quaternion TurnAbove => Object.Parent?.Transform.Rotation ?? Quaternion.Identity;

    private void Look(Quaternion turn)
    {
        _turn = turn;
        var gaze = Vector3.Transform(-Vector3.UnitZ, turn);
        var up = Vector3.Transform(Vector3.UnitY, turn);
        _side = new Side(gaze.Z > 0, MathF.Abs(gaze.X) > StraightAhead ? gaze.X < 0 : _side.IsLeft);
        var upright = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-up.X, up.Y));
        Transform.LocalRotation = Quaternion.Inverse(turn) * upright;
    }

    private void Show(Side side)
    {
        _shownSide = side;
        Transform.LocalScale = new Vector3(side.IsLeft ? -1 : 1, 1, 1);
        foreach (var part in _frontParts) part.IsActive = !side.IsBack;
        foreach (var part in _backParts) part.IsActive = side.IsBack;
    }

    private List<SceneObject> Find(string[] names) =>
        [.. names.Select(name => Object.FindNamed(name, withInactive: true)).OfType<SceneObject>()];

    private readonly record struct Side(bool IsBack, bool IsLeft);
}
