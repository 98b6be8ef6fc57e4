namespace Zorpa;

/// <summary>What people who edit content read beside a value.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class LabelOverrideAttribute(string label) : Attribute
{
    public string Label => label;
}
