namespace Zorpa.Engine;

/// <summary>
/// Marks a field or property that content fills: _resumeButton is written resumeButton, unless another name is given.
/// A type that can't be null must be given, unless the member has a value of its own.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
