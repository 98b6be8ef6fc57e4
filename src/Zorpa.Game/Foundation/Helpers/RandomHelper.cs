namespace Zorpa;

/// <summary>Draws from the host's one source of chance.</summary>
public static class RandomHelper
{
    private static Random Dice => Host.Current.Random;

    /// <summary>From min up to, not including, max.</summary>
    public static int Random(int min, int max) => Dice.Next(min, max);

    /// <summary>Anywhere between the two.</summary>
    public static float Random(float min, float max) => float.Lerp(min, max, Dice.NextSingle());

    /// <summary>The default of the type when the list is empty.</summary>
    public static T? Random<T>(IReadOnlyList<T> list) => list.Count == 0 ? default : list.GetRandomItem();

    public static T RandomEnum<T>() where T : struct, Enum => Enum.GetValues<T>().GetRandomItem();

    public static T GetRandomOneOfThem<T>(params T[] items) => items.GetRandomItem();

    /// <summary>0 is never true, 100 always.</summary>
    public static bool Probability(int percent) => percent >= Dice.Next(1, 101);

    /// <summary>An index, as likely as its weight says; the first when no weight is positive.</summary>
    public static int Probability(IReadOnlyList<int> weights)
    {
        var rest = Dice.Next(1, Math.Max(weights.Sum(), 1) + 1);
        for (var i = 0; i < weights.Count; i++)
        {
            if (weights[i] >= rest) return i;
            rest -= weights[i];
        }
        return 0;
    }

    /// <summary>A key, as likely as its weight says.</summary>
    public static T Probability<T>(Dictionary<T, int> weights) where T : notnull =>
        weights.ElementAt(Probability([.. weights.Values])).Key;
}
