namespace Zorpa;

/// <summary>Whether the neighbours of popped bubbles feel the pop.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AroundAffectableAttribute(bool flag) : Attribute
{
    public bool Flag => flag;
}
