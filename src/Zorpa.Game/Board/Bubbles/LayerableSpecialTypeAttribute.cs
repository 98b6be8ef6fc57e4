namespace Zorpa;

/// <summary>Whether bubbles of that kind lie in layers.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LayerableSpecialTypeAttribute(bool flag) : Attribute
{
    public bool Flag => flag;
}
