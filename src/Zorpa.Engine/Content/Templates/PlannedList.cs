namespace Zorpa.Engine;

/// <summary>An array or list that every copy gets for itself.</summary>
internal static class PlannedList
{
    /// <summary>The type of the items when content can write this type as a list.</summary>
    public static Type? ItemOf(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        if (!type.IsGenericType) return null;
        var item = type.GetGenericArguments()[0];
        return type.IsAssignableFrom(typeof(List<>).MakeGenericType(item)) ? item : null;
    }

    public static PlannedValue Of(Type type, PlannedValue[] items) =>
        (PlannedValue)Activator.CreateInstance(typeof(Items<>).MakeGenericType(ItemOf(type)!), type.IsArray, items)!;

    private sealed class Items<T>(bool isArray, PlannedValue[] items) : PlannedValue
    {
        public override object In(object[] made)
        {
            if (isArray) return Array.ConvertAll(items, item => (T)item.In(made)!);
            var list = new List<T>(items.Length);
            foreach (var item in items) list.Add((T)item.In(made)!);
            return list;
        }

        public override PlannedValue Shift(int by) => new Items<T>(isArray, Array.ConvertAll(items, item => item.Shift(by)));
    }
}
