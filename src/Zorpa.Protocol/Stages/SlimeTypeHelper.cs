namespace Zorpa;

public static class SlimeTypeHelper
{
    /// <summary>The goal that players see, whatever shapes the stage asks for.</summary>
    public const string Goal = "Slime";

    private static readonly SLIME_TYPE[] All = Enum.GetValues<SLIME_TYPE>();

    public static int ToIndex(this SLIME_TYPE type) => (int)type;

    public static int ToInt(this SLIME_TYPE type) => (int)type;

    /// <summary>Whether a goal is about slimes, of whatever shape.</summary>
    public static bool IsSlimeGoal(string goal) => goal.Contains(Goal, StringComparison.Ordinal);

    /// <summary>The shape that a goal names, also behind a folder: "Slime/Slime_TRIANGLE_2". Null when there is none of that name.</summary>
    public static SLIME_TYPE? OfGoal(string goal)
    {
        var name = goal[(goal.LastIndexOf('/') + 1)..];
        var index = Array.FindIndex(All, type => type.ToString() == name);
        return index < 0 ? null : All[index];
    }
}
