namespace Zorpa;

public static class ListExtension
{
    /// <summary>In place; every order is equally likely.</summary>
    public static void Shuffle<T>(this IList<T> list, Random? generator = null)
    {
        generator ??= Host.Current.Random;
        for (var i = 0; i < list.Count; i++) list.Swap(i, generator.Next(i, list.Count));
    }

    /// <summary>So many by chance, each at most once. There may be fewer.</summary>
    public static List<T> Draw<T>(this IEnumerable<T> things, int count)
    {
        List<T> drawn = [.. things];
        drawn.Shuffle();
        return drawn[..Math.Clamp(count, 0, drawn.Count)];
    }

    public static void Swap<T>(this IList<T> list, int i, int j) => (list[i], list[j]) = (list[j], list[i]);

    /// <summary>Leaves the list alone when the second place lies outside.</summary>
    public static IList<T> SwapRef<T>(this IList<T> list, int i, int j)
    {
        if (i != j && j >= 0 && j < list.Count) list.Swap(i, j);
        return list;
    }

    /// <summary>The list must not be empty.</summary>
    public static T GetRandomItem<T>(this IReadOnlyList<T> list) => list[Host.Current.Random.Next(list.Count)];
}
