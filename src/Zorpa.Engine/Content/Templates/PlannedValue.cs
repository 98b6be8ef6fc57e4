namespace Zorpa.Engine;

/// <summary>What a member is filled with, in every copy.</summary>
internal abstract class PlannedValue
{
    public virtual void Fill(AuthoredMember member, object target, object[] made) => member.Set(target, In(made));

    /// <param name="made">The pieces of this copy, in the order of the plan.</param>
    public abstract object? In(object[] made);

    /// <summary>The same when the plan it belongs to is placed into another one.</summary>
    public virtual PlannedValue Shift(int by) => this;

    public sealed class Constant(object? value) : PlannedValue
    {
        public override object? In(object[] made) => value;
    }

    public sealed class Made(int index) : PlannedValue
    {
        public override object? In(object[] made) => made[index];
        public override PlannedValue Shift(int by) => new Made(index + by);
    }

    /// <summary>The rectangle and the transform belong to their object and are no pieces of their own.</summary>
    public sealed class AreaOf(int index) : PlannedValue
    {
        public override object? In(object[] made) => ((SceneObject)made[index]).Area;
        public override PlannedValue Shift(int by) => new AreaOf(index + by);
    }

    public sealed class TransformOf(int index) : PlannedValue
    {
        public override object In(object[] made) => ((SceneObject)made[index]).Transform;
        public override PlannedValue Shift(int by) => new TransformOf(index + by);
    }
}
