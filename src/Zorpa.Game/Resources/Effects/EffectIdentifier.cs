using System.Numerics;

namespace Zorpa;

/// <summary>The handle of an effect: whoever gets one places it, starts it, and has it taken back after a time.</summary>
public partial class EffectIdentifier : Component
{
    private SortingGroup? _sorting;
    private (bool IsEnabled, string Layer, int Order) _authoredSorting;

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

    /// <summary>All of it is drawn there together, until the effect is taken back.</summary>
    public void SetSortingLayer(string layer, int order)
    {
        if (!_sorting.Exists())
        {
            _sorting = Object.Get<SortingGroup>();
            _authoredSorting = (_sorting.Exists(), _sorting?.DrawingLayer ?? "", _sorting?.Order ?? 0);
            _sorting ??= Object.Add<SortingGroup>();
        }
        (_sorting.IsEnabled, _sorting.DrawingLayer, _sorting.Order) = (true, layer, order);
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
        if (_sorting.Exists()) (_sorting.IsEnabled, _sorting.DrawingLayer, _sorting.Order) = _authoredSorting;
    }
}
