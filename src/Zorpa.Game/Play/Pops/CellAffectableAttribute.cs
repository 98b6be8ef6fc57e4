namespace Zorpa;

/// <summary>Whether the cells of popped bubbles, and what lies on them, feel the pop.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CellAffectableAttribute(bool flag) : Attribute
{
    public bool Flag => flag;
}
