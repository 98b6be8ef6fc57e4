using System.Collections;

namespace Zorpa.Engine;

/// <summary>An array or list that every copy gets for itself.</summary>
internal sealed class PlannedList(Type type, PlannedValue[] items) : PlannedValue
{
    /// <summary>The type of the items when content can write this type as a list.</summary>
    public static Type? ItemOf(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    /// <summary>A list is the one that its owner made: a published program can't make lists of types it only hears of.</summary>
    public override void Fill(AuthoredMember member, object target, object[] made)
    {
        if (type.IsArray)
        {
            base.Fill(member, target, made);
            return;
        }
        var list = member.Get(target) as IList
            ?? throw new InvalidOperationException($"{target.GetType().Name}.{member.Name} needs a list that content can fill: = [].");
        list.Clear();
        foreach (var item in items) list.Add(item.In(made));
    }

    public override object In(object[] made)
    {
        var array = Array.CreateInstanceFromArrayType(type, items.Length);
        for (var i = 0; i < items.Length; i++) array.SetValue(items[i].In(made), i);
        return array;
    }

    public override PlannedValue Shift(int by) => new PlannedList(type, Array.ConvertAll(items, item => item.Shift(by)));
}
