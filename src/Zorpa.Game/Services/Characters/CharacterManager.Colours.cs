namespace Zorpa;

// The order in which a stage uses the friends' colours.
public static partial class CharacterManager
{
    /// <summary>Less than that can't be seen, and a ratio to nothing has no end.</summary>
    private const float DarkestChannel = 1 / 255f;

    /// <summary>The friends whose colours bubbles have. Of two that fit equally well, the first one is taken.</summary>
    public static IReadOnlyList<string> BubbleBallIds { get; } =
        ["durva", "fenlo", "brumi", "istel", "ozzi", "gavri", "wenri", "pesko"];

    /// <summary>The colours of the stage's goals, and then all others.</summary>
    public static List<string> GetBubbleBallIds() => GetBubbleBallIds(StageManager.GetCombineRelatedGoals().Select(goal => goal.GoalType));

    /// <summary>These first, as far as they are colours, and then whatever differs most from those before.</summary>
    public static List<string> GetBubbleBallIds(IEnumerable<string> first)
    {
        var chosen = new List<string>();
        foreach (var name in first)
        {
            var id = name.ToLowerInvariant();
            if (!chosen.Contains(id) && QuentaResources.BubbleAsset(id).Exists()) chosen.Add(id);
        }
        while (BubbleBallIds.Except(chosen).ToList() is { Count: > 0 } remaining) chosen.Add(ChoiceBestRemainChId(remaining, chosen));
        return chosen.ConvertAll(id => id.ToFirstUpper());
    }

    /// <summary>The one whose nearest colour among the chosen ones is the furthest.</summary>
    public static string ChoiceBestRemainChId(IReadOnlyList<string> remaining, IReadOnlyList<string> chosen) => chosen.Count == 0
        ? remaining[0]
        : remaining.MaxBy(id => chosen.Min(other => GetColorDistanceBetweenChIds(id, other)))!;

    /// <summary>How much the channels differ, as ratios, and how unevenly.</summary>
    public static float GetColorDistanceBetweenChIds(string a, string b)
    {
        var (one, other) = (GetColor(a), GetColor(b));
        var red = Difference(one.R, other.R);
        var green = Difference(one.G, other.G);
        var blue = Difference(one.B, other.B);
        var unevenness = MathF.Abs(red - green) + MathF.Abs(green - blue);
        return blue + (green + (red + (MathF.Abs(blue - red) + unevenness)));
    }

    public static Colour GetColor(string id) => QuentaResources.BubbleAsset(id)?.BubbleColor ?? Colour.Black;

    private static float Difference(float a, float b)
    {
        (a, b) = (MathF.Max(a, DarkestChannel), MathF.Max(b, DarkestChannel));
        return MathF.Max(a / b, b / a) - 1;
    }
}
