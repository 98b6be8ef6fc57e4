namespace Zorpa;

/// <summary>The templates that a stage can begin with.</summary>
public static class ShooterType
{
    public const string NormalShooter = "NormalShooter";
    public const string InfinityShooter = "InfinityShooter";
    public const string AutoShooter = "AutoShooter";
    public const string AutoInfinityShooter = AutoShooter;
    public const string SkillShooter = "skillshooter";
}
