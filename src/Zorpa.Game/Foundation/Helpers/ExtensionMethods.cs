using System.Numerics;

namespace Zorpa;

public static class ExtensionMethods
{
    /// <summary>The value, or the default of its type when the key is absent.</summary>
    public static TValue? GetSafe<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        map.TryGetValue(key, out var value) ? value : default;

    public static void AddOrAssign<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue value) where TKey : notnull =>
        map[key] = value;

    /// <summary>Counts from 0 when the key is new.</summary>
    public static void AddOrPlus<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue quantity)
        where TKey : notnull where TValue : INumber<TValue> =>
        map[key] = map.TryGetValue(key, out var present) ? present + quantity : quantity;

    public static void AddCount<TKey>(this IDictionary<TKey, int> map, TKey key, int quantity) where TKey : notnull =>
        map.AddOrPlus(key, quantity);

    /// <summary>Below 0 too; an absent key stays absent.</summary>
    public static void DecreaseSafe<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue quantity)
        where TKey : notnull where TValue : INumber<TValue>
    {
        if (map.TryGetValue(key, out var present)) map[key] = present - quantity;
    }

    public static void RemoveSafe<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        map.Remove(key);

    public static T RandomElement<T>(this IReadOnlyList<T> list) => list.GetRandomItem();

    public static string JoinWithChar(this IEnumerable<string> texts, char between) => string.Join(between, texts);

    /// <summary>Whether a screen point lies on the screen, whatever the camera sees there.</summary>
    public static bool IsValidInputPosition(this Camera? camera, Vector2 screen)
    {
        var size = (camera?.Host ?? Host.Current).Display.Size;
        return screen.X >= 0 && screen.X < size.X && screen.Y >= 0 && screen.Y < size.Y;
    }

    public static float GetCurrentAnimationLength(this Animator animator) => animator.Length;

    /// <summary>The first marker of a kind on a figure.</summary>
    public static FindPoint? GetFindPoint(this SceneObject thing, FindPointType type) =>
        thing.FindAll<FindPoint>().Find(point => point.Type == type);
}
