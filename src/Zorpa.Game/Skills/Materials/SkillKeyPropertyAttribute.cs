namespace Zorpa;

/// <summary>
/// Declares a number that a part of a skill reads: content gives it under the field's name, for each level. The field itself
/// stays empty.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SkillKeyPropertyAttribute : Attribute;
