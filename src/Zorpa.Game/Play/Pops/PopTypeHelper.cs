/*
 * Tells what a pop type reaches, from two sets that reflection fills once from the attributes on
 * PopType, so that lookups need no reflection. A value without the attribute, or with a false
 * flag, reaches nothing.
 */
using System.Reflection;

namespace Zorpa;

public static class PopTypeHelper
{
    private static readonly HashSet<PopType> ReachCells = Marked<CellAffectableAttribute>(mark => mark.Flag);
    private static readonly HashSet<PopType> ReachNeighbours = Marked<AroundAffectableAttribute>(mark => mark.Flag);

    public static bool IsCellAffectable(this PopType type) => ReachCells.Contains(type);

    public static bool IsAroundAffectable(this PopType type) => ReachNeighbours.Contains(type);

    private static HashSet<PopType> Marked<T>(Func<T, bool> isSet) where T : Attribute =>
        [.. Enum.GetValues<PopType>().Where(type => typeof(PopType).GetField(type.ToString())!.GetCustomAttribute<T>() is { } mark && isSet(mark))];
}
