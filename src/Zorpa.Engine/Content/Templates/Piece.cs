using System.Numerics;

namespace Zorpa.Engine;

/// <summary>One thing of which every copy of a plan gets its own.</summary>
internal abstract record Piece
{
    public abstract object Make(object[] made, Host host);

    /// <summary>The same when the plan it belongs to is placed into another one.</summary>
    public abstract Piece Shift(int by);
}

/// <param name="Parent">Index of the object it stands below; -1 for the topmost.</param>
internal sealed record ObjectPiece(int Parent, string Name) : Piece
{
    public bool IsActive { get; init; } = true;
    public string? Tag { get; init; }
    public string? Layer { get; init; }
    public Vector3 Position { get; init; }
    public Quaternion Rotation { get; init; } = Quaternion.Identity;
    public Vector3 Scale { get; init; } = Vector3.One;
    public AreaPlace? Place { get; init; }

    public override object Make(object[] made, Host host)
    {
        var thing = SceneObject.Detached(Name, host);
        if (Tag is not null) thing.Tag = Tag;
        if (Layer is not null) thing.Layer = Layer;
        if (!IsActive) thing.IsActive = false;
        thing.Transform.LocalPosition = Position;
        thing.Transform.LocalRotation = Rotation;
        thing.Transform.LocalScale = Scale;
        if (Parent >= 0) thing.SetParent((SceneObject)made[Parent], keepWorld: false);
        if (Place is { } place) place.Apply(thing.Add<Area>());
        return thing;
    }

    public override Piece Shift(int by) => Parent < 0 ? this : this with { Parent = Parent + by };
}

/// <summary>A component, or a plain part that belongs to one.</summary>
/// <param name="Owner">Index of the object that carries it; -1 for what is no component.</param>
internal sealed record PartPiece(AuthoredType Type, int Owner) : Piece
{
    public Dictionary<AuthoredMember, PlannedValue> Values { get; private init; } = [];

    public override object Make(object[] made, Host host)
    {
        var part = Type.Create();
        if (Owner >= 0) ((SceneObject)made[Owner]).Add((Component)part);
        return part;
    }

    public override Piece Shift(int by) => new PartPiece(Type, Owner < 0 ? Owner : Owner + by)
    {
        Values = Values.ToDictionary(value => value.Key, value => value.Value.Shift(by)),
    };
}
