using System.Numerics;

namespace Zorpa;

/// <summary>The handle of an effect: whoever gets one places it, starts it, and has it taken back after a time.</summary>
public partial class EffectIdentifier : Component
{
    private readonly List<(Drawable Drawable, string Layer, int Order)> _authoredSorting = [];

    /// <summary>Grows whenever the effect goes back, so that what was planned for one use never ends the next.</summary>
    private int _uses;

    /// <summary>A little nearer than what lies at that place.</summary>
    public void SetPosition(Vector3 pos)
    {
        Transform.Position = pos - Vector3.UnitZ;
        Transform.LocalScale = Vector3.One;
    }

    public virtual void Attach(SceneObject parent) => Attach(parent, Vector3.Zero);

    public void Attach(SceneObject parent, Vector3 localPos)
    {
        Object.SetParent(parent);
        Transform.LocalScale = Vector3.One;
        Transform.LocalPosition = localPos;
    }

    /// <summary>Holds until the effect is taken back.</summary>
    public void SetSortingLayer(string layer, int order)
    {
        var isFirst = _authoredSorting.Count == 0;
        foreach (var drawable in Object.FindAll<Drawable>(withInactive: true))
        {
            if (isFirst) _authoredSorting.Add((drawable, drawable.DrawingLayer, drawable.Order));
            (drawable.DrawingLayer, drawable.Order) = (layer, order);
        }
    }

    public virtual void Simulate() => Object.IsActive = true;

    public virtual void SimulateNCollect(float collectTime)
    {
        var use = _uses;
        Simulate();
        Util.DelayedAction(() =>
        {
            if (use == _uses) EffectFactory.Instance.Collect(this);
        }, collectTime);
    }

    /// <summary>Makes it as good as new for the next one who gets it.</summary>
    internal void Restore()
    {
        _uses++;
        Transform.LocalScale = Vector3.One;
        Transform.LocalRotation = Quaternion.Identity;
        foreach (var (drawable, layer, order) in _authoredSorting) (drawable.DrawingLayer, drawable.Order) = (layer, order);
        _authoredSorting.Clear();
    }
}
