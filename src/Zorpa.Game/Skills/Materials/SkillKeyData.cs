namespace Zorpa;

/// <summary>A number that a part of a skill reads, as its code declares it.</summary>
public sealed record SkillKeyData(SkillKeyType Type, string Name)
{
    public SkillKeyData(string name, Type declared) : this(TypeOf(declared), name) { }

    private static SkillKeyType TypeOf(Type declared) =>
        declared == typeof(float) ? SkillKeyType.Float
        : declared == typeof(string) ? SkillKeyType.String
        : declared == typeof(BubbleType) ? SkillKeyType.BubbleType
        : SkillKeyType.Int;
}
