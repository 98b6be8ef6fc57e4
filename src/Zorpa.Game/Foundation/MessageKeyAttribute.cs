namespace Zorpa;

/// <summary>Lets a text property of a table's row hold the key "#" + row key + "_" + ending of its localised text.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class MessageKeyAttribute(string postFix) : Attribute
{
    public string PostFix => postFix;
}
